/*
 * Sets up the history screen in two states, with a test selected and for wireless.
 */
import { renderScreen, type Scenes } from "@quarvel/testing/screens";

export default {
  // The chart's labels have a colon before the figures and the rows' a full stop, so this presses
  // a column: the second, as nth counts from 0.
  async home() {
    const app = await renderScreen("speedTestHistory", { customer: "ravi", flagSet: "new" });
    await app
      .getByRole("radio", { name: /: Download/ })
      .nth(1)
      .click();
    return app;
  },
  wireless: () =>
    renderScreen("speedTestStackScreen", {
      customer: "jane",
      flagSet: "new",
      params: { screen: "speedTestHistory", isWireless: true },
    }),
} satisfies Scenes;
