/*
 * Opens the internet accounts page for two sample customers, one scene for each.
 */
import { renderScreen, type Scenes } from "@quarvel/testing/screens";

const lander = (customer: string) => () =>
  renderScreen("supportInternetAccounts", { customer, flagSet: "legacy" });

export default { severalHomes: lander("noor"), outage: lander("otto") } satisfies Scenes;
