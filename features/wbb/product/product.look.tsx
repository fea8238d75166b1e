import { renderScreen, type Scenes } from "@quarvel/testing/screens";

const at =
  (addressId: string, customer = "jane") =>
  () =>
    renderScreen("VeloraBuyFlow", { customer, params: { address: { addressId } } });

export default {
  offer: at("GL4107"),
  cellFull: at("GL4112"),
  noAddress: () => renderScreen("VeloraBuyFlow", { customer: "dana" }),
} satisfies Scenes;
