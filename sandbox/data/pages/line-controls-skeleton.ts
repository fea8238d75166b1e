import type { Page } from "../../frame/pages";
import { reloadedAfter, STATUS_EVENTS } from "../services/reloading";
import { pageReport } from "../services/reports";

const PAUSE_EVENTS = [...STATUS_EVENTS, "DEVICE_AND_PROFILE_UPDATE_EVENT"];

/** A line's device page as the devices tab and the pause widget open it. */
const page: Page = () => ({
  sections: [
    {
      id: "line",
      title: "",
      cards: [
        // Without it the page would not say whose line it shows.
        { ...reloadedAfter("WLS_DETAIL_HEADER_CARD", PAUSE_EVENTS), preference: "MANDATORY" },
        reloadedAfter("SUSPENDED_CARD", STATUS_EVENTS),
        reloadedAfter("WLS_CONTROL_CENTER_CARD", PAUSE_EVENTS),
        { name: "WLS_ASSOCIATED_PLAN_CARD" },
        reloadedAfter("WLS_DEVICE_ASSOCIATION_CARD", ["DEVICE_AND_PROFILE_UPDATE_EVENT"]),
        { name: "ADVANCED_PROFILE_CARD" },
        reloadedAfter("WLS_SPEED_TEST_CARD", ["SPEED_TEST_COMPLETED"]),
        reloadedAfter("OPTIONS_AND_SETTINGS_CARD", STATUS_EVENTS),
      ],
    },
  ],
  analytics: pageReport("Wireless Device Details", "wireless/devicedetails"),
});

export default page;
