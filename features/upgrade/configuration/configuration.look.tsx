import { renderScreen, type Scenes } from "@quarvel/testing/screens";
import { theo } from "./sampleLine";

const open = () => renderScreen("ChooseNewDevice", { flagSet: "legacy", ...theo });

export default {
  phone: open,
  payment: async () => {
    const app = await open();
    await app.getByRole("radio", { name: /Add Trevant/ }).click();
    app.getByText("Add Trevant").element().scrollIntoView({ block: "center" });
  },
  extras: async () => {
    const app = await open();
    await app.getByRole("radio", { name: /Protection Plus.*18/ }).click();
    app.getByText("Protect your phone").element().scrollIntoView({ block: "start" });
  },
  details: () =>
    renderScreen("DeviceDetails", { customer: "jane", params: { productKey: "lumo-12", skuId: "6712A" } }),
} satisfies Scenes;
