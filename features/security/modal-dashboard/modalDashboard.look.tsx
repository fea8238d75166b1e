/*
 * Renders the dashboard for four test customers, among them a prepaid one and one without phones,
 * all under the legacy flags.
 */
import { renderScreen, type Scenes } from "@quarvel/testing/screens";

export default {
  jane: () => renderScreen("msdbModal", { customer: "jane", flagSet: "legacy" }),
  cole: () => renderScreen("msdbModal", { customer: "cole", flagSet: "legacy" }),
  prepaid: () => renderScreen("msdbModal", { customer: "luis", flagSet: "legacy" }),
  nobody: () => renderScreen("msdbModal", { customer: "ravi", flagSet: "legacy" }),
} satisfies Scenes;
