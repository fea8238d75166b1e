/*
 * Scenes that render the two widgets and the page for one customer, each returned once the awaited
 * words are visible.
 */
import { renderCard, renderScreen, type Scenes } from "@quarvel/testing/screens";
import { expect } from "vitest";

const jane = { customer: "jane", flagSet: "new" } as const;

export default {
  async widget() {
    const app = await renderCard("NETWORK_HEALTH_WIDGET", jane);
    await expect.element(app.getByText("Not measured")).toBeVisible();
    // The words must first appear and then go: a check for their absence alone could pass before
    // anything was drawn.
    await expect.element(app.getByText("Not measured")).not.toBeInTheDocument();
    return app;
  },
  async quickTest() {
    const app = await renderCard("QUICK_SPEED_TEST_WIDGET", jane);
    await expect.element(app.getByText(/Your speeds at/)).toBeVisible();
    return app;
  },
  async page() {
    const app = await renderScreen("NetworkHealthPage", jane);
    await expect.element(app.getByText(/\d Mbps/)).toBeVisible();
    return app;
  },
} satisfies Scenes;
