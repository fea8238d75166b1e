/*
 * Names the states in which the older home page is to be seen, each a function that renders the
 * page for a customer with chosen faults.
 */
import { renderScreen, type Scenes, type Situation } from "@quarvel/testing/screens";

const home = (customer: string, faults?: Situation["faults"]) =>
  renderScreen("MainPage", { customer, faults, flagSet: "legacy" });

export default {
  jane: () => home("jane"),
  suspended: () => home("omar"),
  noMessages: () => home("noor", [{ route: "GET */wccards", status: 404 }]),
  editedInHurry: () =>
    renderScreen("MainPage", {
      ...{ customer: "jane", flagSet: "legacy" },
      prepare: ({ control }) => control("editor", { isInHurry: true }),
    }),
  // Two answers are replaced: the only account has status "C", and the feed has no sections.
  canceled: () =>
    home("jane", [
      { route: "GET *user-accounts-info*", body: { accounts: [{ ban: "287301445", status: "C" }] } },
      { route: "GET */feed/v2/page", body: { sections: [] } },
    ]),
  // The cards are held back for ten seconds, which leaves time to see the page without them.
  loading: () => home("jane", [{ route: "GET */feed/cards", delayMs: 10_000 }]),
} satisfies Scenes;
