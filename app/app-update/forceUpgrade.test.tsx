/*
 * Renders the forced update page under different server faults and expects a heading and the
 * update button each time. A row without a title expects the built-in heading, so the app's own
 * card must have stepped in.
 */
import { renderScreen, type Situation } from "@quarvel/testing/screens";
import { expect, it } from "vitest";

/**
 * Differs from the registered FORCE_UPGRADE_CARD, so no generator of that name is there to draw
 * it.
 */
const NEWER_CARD = "FORCE_UPGRADE_CARD_2030";
const CARDS = "GET */feed/cards";
const pageWith = (card: object) => ({
  route: "GET */feed/page",
  body: { sections: [{ id: "update", title: "", cards: [card] }] },
});

it.each<{ when: string; title?: string; faults: Situation["faults"] }>([
  { when: "doesn't load", faults: [{ route: CARDS, status: 503 }] },
  { when: "is refused", faults: [{ route: CARDS, status: 403 }] },
  {
    when: "is refused, and would hide then",
    faults: [pageWith({ name: "FORCE_UPGRADE_CARD", hideOnError: true }), { route: CARDS, status: 403 }],
  },
  { when: "isn't sent", faults: [{ route: CARDS, body: { cards: [] } }] },
  {
    when: "is newer than the app",
    title: "Time for a new version",
    faults: [
      pageWith({ name: NEWER_CARD }),
      { route: CARDS, body: { cards: [{ name: NEWER_CARD, title: "Time for a new version" }] } },
    ],
  },
])("leads to the new version where the card of a forced update $when", async ({ title, faults }) => {
  const app = await renderScreen("forceUpgradePage", { faults });
  // The last row brings its own title, which shows that the server's words survive even for an
  // unknown card.
  await expect.element(app.getByRole("heading", { name: title ?? "App update required" })).toBeVisible();
  await expect.element(app.getByRole("button", { name: "Update now" })).toBeVisible();
});
