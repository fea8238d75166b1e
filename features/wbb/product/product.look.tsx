/*
 * Scenes of the Velora buy flow, each a function that opens the flow for a test customer and
 * leaves it in one state. Most differ only in the buttons pressed after opening; the others change
 * the address, the customer or the server's answer.
 */
import { type Bench, renderScreen, type Scenes } from "@quarvel/testing/screens";

/**
 * Returns a function, so nothing is rendered until a scene is run.
 */
const at = (addressId: string) => () =>
  renderScreen("VeloraBuyFlow", { customer: "jane", params: { address: { addressId } } });

/** The offer, after these presses. */
const after =
  (...names: string[]) =>
  async () => {
    const app: Bench = await at("GL4107")();
    // One press at a time, in the order given: "Where to put it" is looked for only after
    // "Equipment details" was pressed.
    for (const name of names) await app.getByRole("button", { name, exact: true }).click();
    return app;
  };

export default {
  offer: after(),
  async terms() {
    const app = await at("GL4107")();
    const terms = await app.getByText(/No annual contract\.$/).findElement();
    terms.scrollIntoView({ block: "center" });
  },
  allTerms: after("See all terms"),
  address: after("Service address: 15 Maple Creek Road"),
  equipment: after("Equipment details", "Where to put it"),
  specifications: after("Equipment details", "Size and connections", "Specifications"),
  reward: after("Order online $100 reward card"),
  rewardTerms: after("Order online $100 reward card", "Terms and conditions"),
  cellFull: at("GL4112"),
  noAddress: () => renderScreen("VeloraBuyFlow", { customer: "dana" }),
  failed: () =>
    renderScreen("VeloraBuyFlow", { customer: "jane", faults: [{ route: "GET *eligibility", status: 503 }] }),
} satisfies Scenes;
