/*
 * Builds the device details page as one untitled section with a fixed list of cards and an
 * analytics report, whatever the call. Plain entries and those from reloadedAfterChange mix
 * freely, as both are card entries.
 */
import { MobileSecurityDashboardCardName as Cards } from "@quarvel/features/security/names";
import type { Page } from "../../frame/pages";
import { reloadedAfterChange } from "../services/reloading";
import { pageReport } from "../services/reports";

/**
 * The message card adds hideOnError after the spread, so the flag holds whatever the helper's
 * entry contains.
 */
const page: Page = () => ({
  sections: [
    {
      id: "phone",
      title: "",
      cards: [
        // Without it the page would not say whose phone it shows.
        { name: Cards.MSDB_DETAILS_OVERVIEW_CARD, preference: "MANDATORY" },
        { ...reloadedAfterChange(Cards.MSDB_DETAILS_MESSAGE_CARD), hideOnError: true },
        reloadedAfterChange(Cards.MSDB_DETAILS_SCORE_CARD),
        reloadedAfterChange(Cards.MSDB_DETAILS_BLOCKED_CALLS_GRAPH_CARD),
        reloadedAfterChange(Cards.MSDB_DETAILS_CALL_PROTECTION_SETTINGS_CARD),
        reloadedAfterChange(Cards.MSDB_DETAILS_CALL_PROTECTION_COUNTS_CARD),
        { name: Cards.MSDB_DETAILS_ACTION_CARD },
      ],
    },
  ],
  analytics: pageReport("Mobile Security Device Details", "mobile-security-device-details"),
});

export default page;
