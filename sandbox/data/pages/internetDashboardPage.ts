/*
 * Lists the internet dashboard's cards in one section, with the header marked PRIORITY. The usage
 * and speed card adds SPEED_TEST_COMPLETED to the shared events, while the backup card listens to
 * status events alone. The plan and help cards name no events.
 */
import { InternetDashboardCards as Cards } from "@quarvel/features/internet/names";
import type { Page } from "../../frame/pages";
import { DASHBOARD_PATH } from "../internet/dashboard";
import { reloadedAfter, STATUS_EVENTS } from "../services/reloading";
import { pageReport } from "../services/reports";

/**
 * Shared by five cards, so an event added here reloads all of them.
 */
const EVENTS = [...STATUS_EVENTS, "RG_REBOOT_OCCURRED", "DEVICE_AND_PROFILE_UPDATE_EVENT"];

const page: Page = () => ({
  sections: [
    {
      id: "dashboard",
      title: "",
      cards: [
        { ...reloadedAfter(Cards.INTERNET_DASHBOARD_HEADER_CARD, EVENTS), preference: "PRIORITY" },
        reloadedAfter(Cards.INTERNET_DASHBOARD_USAGE_SPEED_CARD, [...EVENTS, "SPEED_TEST_COMPLETED"]),
        reloadedAfter(Cards.INTERNET_DASHBOARD_HARDWARE_CARD, EVENTS),
        reloadedAfter(Cards.INTERNET_DASHBOARD_CONNECTED_DEVICES_CARD, EVENTS),
        reloadedAfter("INTERNET_DASHBOARD_DEVICE_GROUPS_CARD", EVENTS),
        reloadedAfter(Cards.INTERNET_BACKUP_ACTIVATION_CARD, STATUS_EVENTS),
        { name: Cards.INTERNET_PLAN_SECTION },
        { name: "MORE_HELP_CARD_FS", hideOnError: true },
      ],
    },
  ],
  analytics: pageReport("Internet Dashboard", DASHBOARD_PATH),
});

export default page;
