/*
 * Sets up the search in the states worth looking at: freshly opened, with suggestions, without
 * results and failed. Most scenes end by hovering over a text, which needs that text to be on the
 * screen first.
 */
import { SEARCH_SUGGESTIONS_PATH } from "@quarvel/core/config/routes";
import { storage } from "@quarvel/core/storage";
import { renderScreen, type Scenes, type Situation } from "@quarvel/testing/screens";
import { historyKeyOf } from "./history";

/**
 * The situation is spread last, so a scene can replace the customer or flags and add faults.
 */
async function searchFor(words: string, situation?: Situation) {
  const app = await renderScreen("SEARCH_STACK_NAME", { customer: "jane", flagSet: "new", ...situation });
  await app.getByRole("textbox").fill(words);
  return app;
}

export default {
  async panel() {
    const app = await renderScreen("MainPage");
    await app.getByRole("button", { name: "Search" }).click();
    // Written under the key that is used when nobody is signed in, and in the form that the
    // history itself stores.
    await storage.set(historyKeyOf(undefined), [
      { label: "International roaming", destinationUrl: `${location.origin}/support`, category: "Support" },
    ]);
    await app.getByText("Quick links").hover();
  },
  suggestions: async () => (await searchFor("phone")).getByText("Suggestions").hover(),
  nothing: async () => (await searchFor("zeppelin")).getByText(/^No results/).hover(),
  failed: () => searchFor("bill", { faults: [{ route: `GET ${SEARCH_SUGGESTIONS_PATH}`, status: 404 }] }),
} satisfies Scenes;
