/*
 * Builds the mobile security overview from the call. A feature flag decides on the graph card and
 * the title, and the customer's phones decide whether there is a section at all.
 */
import { MobileSecurityDashboardCardName as Cards } from "@quarvel/features/security/names";
import { speaking } from "../../frame/language";
import type { Page } from "../../frame/pages";
import { phonesOf } from "../protection/protection";
import { reloadedAfterChange } from "../services/reloading";
import { pageReport } from "../services/reports";

const page: Page = (call) => {
  const hasGraph = call.flags.SVC_MSDB_OVERVIEW_GRAPH_CARD;
  // Spreading an empty array leaves no gap: four cards with the flag, three without. This array
  // has no declared type, so `as const` keeps the preference from widening to string.
  const cards = [
    ...(hasGraph
      ? [{ ...reloadedAfterChange(Cards.MSDB_OVERVIEW_GRAPH_CARD), preference: "PRIORITY" as const }]
      : []),
    reloadedAfterChange(Cards.MSDB_DEVICE_CARD),
    { name: Cards.MSDB_OVERVIEW_SPAM_ALERT_CARD, hideOnError: true },
    reloadedAfterChange(Cards.MSDB_WAL_REDESIGN_CARD),
  ];
  // Without the graph the header says nothing.
  const title = hasGraph ? "" : speaking(call)("Mobile security", "Seguridad móvil");
  // A customer with no phone in use gets a page without sections, which still carries its
  // analytics.
  return {
    sections: phonesOf(call).length ? [{ id: "phones", title, cards }] : [],
    analytics: pageReport("Mobile Security Overview", "mobile-security-overview"),
  };
};

export default page;
