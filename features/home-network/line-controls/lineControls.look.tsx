/*
 * Sets up scenes that each open one screen in a given state, all for the same customer and flag
 * set. The start scene gets to its screen by pressing a button on the details page, as a customer
 * would.
 */
import { renderScreen, type Scenes } from "@quarvel/testing/screens";

const studio = { customer: "studio", flagSet: "new" } as const;
const line = (lineNumber: string) =>
  renderScreen("wirelessDeviceDetailsPage", { ...studio, params: { lineNumber } });

export default {
  active: () => line("5550100183"),
  suspended: () => line("5550100184"),
  async start() {
    await (await line("5550100183")).getByRole("button", { name: "Refresh connection" }).click();
  },
  probablyRefreshed: () =>
    renderScreen("wirelessRefreshResult", {
      ...studio,
      params: { outcome: "REFRESH_ERROR", isLikely: true },
    }),
  notRefreshed: () =>
    renderScreen("wirelessRefreshResult", { ...studio, params: { outcome: "REFRESH_FAILURE" } }),
} satisfies Scenes;
