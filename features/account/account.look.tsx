/*
 * Lists named scenes of the account and settings pages, each a function that renders one screen in
 * a given situation. Loading and failure are brought about by faults on the page's requests.
 */
import { renderScreen, type Scenes, type Situation } from "@quarvel/testing/screens";

/**
 * The fault's fields are spread beside the route, so { status: 404 } refuses every GET under
 * /msapi/ and { delayMs: 20_000 } holds it back for twenty seconds.
 */
const withFault = (fault: { status?: number; delayMs?: number }): Situation => ({
  customer: "jane",
  prepare: (world) => world.haveFaults({ route: "GET /msapi/*", ...fault }),
});

export default {
  lander: () => renderScreen("accountLanderStackScreen", { customer: "jane" }),
  loading: () => renderScreen("accountLanderStackScreen", withFault({ delayMs: 20_000 })),
  // Delays only the cards request, so the skeleton request is not held up.
  loadingCards: () =>
    renderScreen("accountLanderStackScreen", {
      customer: "jane",
      prepare: (world) => world.haveFaults({ route: "GET /msapi/*/cards-v2", delayMs: 20_000 }),
    }),
  failed: () => renderScreen("accountLanderStackScreen", withFault({ status: 404 })),
  failedSettings: () => renderScreen("accountSettingsPage", withFault({ status: 404 })),
  classicLander: () => renderScreen("accountLanderStackScreen", { customer: "dana", flagSet: "legacy" }),
  settings: () => renderScreen("accountSettingsPage", { customer: "jane" }),
  guestSettings: () => renderScreen("accountSettingsPage", { flagSet: "new" }),
} satisfies Scenes;
