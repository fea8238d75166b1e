/*
 * Scenes of the home page and its usage cards, each a function that renders one situation and, in
 * some, presses on until the wanted state shows. Whole pages go through home, single cards
 * straight to renderCard, and both start from the same customer.
 */
import { API_ROUTES } from "@quarvel/core/config/routes";
import { renderCard, renderScreen, type Scenes, type Situation } from "@quarvel/testing/screens";

const jane = { customer: "jane", flagSet: "new" } satisfies Situation;

/**
 * The scene's own situation is spread last and wins: still swaps the customer for "dana" but keeps
 * the flag set "new".
 */
const home = (situation?: Situation) => renderScreen("MainPage", { ...jane, ...situation });

const NO_CARDS = [{ route: "GET */feed/v2/page", body: { sections: [] } }];

export default {
  jane: () => home(),
  still: () => home({ customer: "dana", flags: { SVC_DYNAMIC_HOME_BACKGROUND: false } }),
  failed: () => home({ faults: [{ route: `GET ${API_ROUTES.SKELETON_PAGE.feed}/v2/page`, status: 404 }] }),
  empty: () => home({ faults: NO_CARDS }),
  canceled: () =>
    home({
      faults: [
        { route: "GET *user-accounts-info*", body: { accounts: [{ ban: "287301445", status: "C" }] } },
        ...NO_CARDS,
      ],
    }),
  // The click opens the first stop, and two presses of Next leave the third one open.
  async tour() {
    const app = await home();
    await app.getByText("Take a quick tour").click();
    await app.getByRole("button", { name: "Next" }).click();
    await app.getByRole("button", { name: "Next" }).click();
  },
  bubbles: () => renderCard("WLS_DATA_USAGE_WIDGET", jane),
  async expanded() {
    const app = await renderCard("WLS_DATA_USAGE_WIDGET", jane);
    await app.getByRole("button", { name: /^Hotspot/ }).click();
  },
  chart: () => renderCard("INTERNET_DATA_USAGE_WIDGET", jane),
  async tapped() {
    const app = await renderCard("CELLULAR_DATA_USAGE_WIDGET", jane);
    await app.getByRole("img", { name: /^All lines/ }).click();
  },
  noUsage: () => renderCard("INTERNET_DATA_USAGE_WIDGET", { ...jane, customer: "wes" }),
} satisfies Scenes;
