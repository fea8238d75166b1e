/*
 * Describes named states of the activity page: two held in loading by a 20-second delay on their
 * requests, and three that differ only in the customer.
 */
import { renderScreen, type Scenes } from "@quarvel/testing/screens";

const slow = (route: string) => () =>
  renderScreen("ActivityLanderDashboard", {
    customer: "jane",
    prepare: (world) => world.haveFaults({ route, delayMs: 20_000 }),
  });
const controls = (customer: string) => () => renderScreen("ActivityLanderDashboard", { customer });

export default {
  loading: slow("GET /msapi/*"),
  loadingCards: slow("GET /msapi/*/cards-v2"),
  jane: controls("jane"),
  homes: controls("noor"),
  wirelessOnly: controls("studio"),
} satisfies Scenes;
