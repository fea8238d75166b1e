import { renderCard, type Scenes } from "@quarvel/testing/screens";

const card = (name: string, customer = "studio", lineNumber = "5550100181") =>
  renderCard(name, { customer, flagSet: "legacy", params: { lineNumber } });

export default {
  async shared() {
    const app = await card("USAGE_CARD");
    await app.getByRole("button", { name: "More information" }).click();
  },
  own: () => card("USAGE_CARD", "jane", "5550100144"),
  // The app starts once for a run: the older card shows when this scene is drawn alone.
  olderDetails: () => card("USAGE_DEVICE_DETAILS_CARD"),
} satisfies Scenes;
