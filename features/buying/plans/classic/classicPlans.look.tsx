/*
 * Draws the classic plan page from fixed route params under the legacy flag set, then clicks the
 * text that is exactly Extra before the scene is done.
 */
import { renderScreen, type Scenes } from "@quarvel/testing/screens";

const params = {
  losgID: "1",
  monthlyPrice: 35.1,
  todayPrice: 0,
  manufacturer: "Lumo",
  model: "Lumo 12",
  selectedColor: { name: "Harbor" },
  selectedCapacity: "256 GB",
};

export default {
  classic: async () => {
    const app = await renderScreen("WirelessPlanConfiguration", {
      customer: "jane",
      flagSet: "legacy",
      params,
    });
    await app.getByText("Extra", { exact: true }).click();
  },
} satisfies Scenes;
