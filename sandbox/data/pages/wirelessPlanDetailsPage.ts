/*
 * Builds the plan details page, one untitled section with the same cards for every call. The line
 * card is mandatory. The suspension and plan cards are tied to the status events, the speed test
 * card to its own completion.
 */
import type { Page } from "../../frame/pages";
import { reloadedAfter, STATUS_EVENTS } from "../services/reloading";
import { pageReport } from "../services/reports";

const page: Page = () => ({
  sections: [
    {
      id: "plan",
      title: "",
      cards: [
        { name: "DEVICE_HUB_LINE_CARD", preference: "MANDATORY" },
        reloadedAfter("SUSPENDED_CARD", STATUS_EVENTS),
        reloadedAfter("MY_PLAN_CARD", STATUS_EVENTS),
        { name: "USAGE_CARD" },
        reloadedAfter("WLS_SPEED_TEST_CARD", ["SPEED_TEST_COMPLETED"]),
        { name: "DEVICE_HUB_ADDONS_CARD" },
      ],
    },
  ],
  analytics: pageReport("Wireless Plan Details", "devicehub/plandetails"),
});

export default page;
