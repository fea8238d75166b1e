/*
 * Renders the main page with a running promotion and waits for its button, so that the scene ends
 * with the window open.
 */
import { getAppDispatch } from "@quarvel/core/store";
import { renderScreen, type Scenes } from "@quarvel/testing/screens";
import { setModalStatus } from "./state";

export default {
  async promotion() {
    // The status is kept across sign-ins, so an earlier close would hide the promotion.
    getAppDispatch()(setModalStatus("ACTIVE"));
    const app = await renderScreen("MainPage", {
      customer: "jane",
      prepare: (world) => world.control("promotion", { isRunning: true }),
    });
    await app.getByRole("button", { name: "Show me" }).findElement({ timeout: 15_000 });
  },
} satisfies Scenes;
