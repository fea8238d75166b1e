/*
 * Builds the full-screen device details page: one untitled section whose cards stand in a fixed
 * order, and an analytics report. Nothing is read from the call, so the list does not vary. The
 * overview tabs card alone is marked mandatory; the four cards after it take their entries from
 * reloadedAfterChange.
 */
import { MobileSecurityDashboardFsCardName as Cards } from "@quarvel/features/security/names";
import type { Page } from "../../frame/pages";
import { reloadedAfterChange } from "../services/reloading";
import { pageReport } from "../services/reports";

const page: Page = () => ({
  sections: [
    {
      id: "phone",
      title: "",
      cards: [
        { name: Cards.MSDB_DETAILS_OVERVIEW_TABS_FS_CARD, preference: "MANDATORY" },
        reloadedAfterChange(Cards.MSDB_DETAILS_BLOCKED_CALLS_GRAPH_FS_CARD),
        reloadedAfterChange(Cards.MSDB_DETAILS_CALLS_PROTECTION_SETTINGS_FS_CARD),
        reloadedAfterChange(Cards.MSDB_DETAILS_MOBILE_SECURITY_SCORE_FS_CARD),
        reloadedAfterChange(Cards.MSDB_DEVICE_SECURITY_FS_CARD),
        { name: Cards.MSDB_DETAILS_ACTION_FS_CARD },
        { name: Cards.MSDB_DETAILS_DOMIVO_FS_CARD },
      ],
    },
  ],
  analytics: pageReport(
    "Mobile Security Device Details Full Screen",
    "mobile-security-device-details-full-screen",
  ),
});

export default page;
