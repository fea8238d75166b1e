/*
 * Builds the details page of a wireless line. The number of the customer's lines picks the first
 * card, and the others follow in a fixed order. Cards with the same concerns share event lists,
 * composed from STATUS_EVENTS, so a change to that list reaches all of them.
 */
import type { Page } from "../../frame/pages";
import { reloadedAfter, STATUS_EVENTS } from "../services/reloading";
import { pageReport } from "../services/reports";
import { allLinesOf } from "../wireless/lines";

const PROFILE_EVENTS = ["DEVICE_AND_PROFILE_UPDATE_EVENT"];
/**
 * A copy is spread here, which leaves the shared STATUS_EVENTS as it is for the other pages that
 * use it.
 */
const PAUSE_EVENTS = [...STATUS_EVENTS, ...PROFILE_EVENTS];
/** What decides whether an upgrade is offered. */
const UPGRADE_EVENTS = [...STATUS_EVENTS, "ORDER_OCCURRED"];

const page: Page = (call) => {
  // The carousel needs something to choose from: two lines bring it, while one line, or none,
  // brings the header card.
  const hasOtherLines = allLinesOf(call).length > 1;
  // Both choices for the first card are mandatory, but the header also takes the profile event,
  // which the carousel does not.
  return {
    sections: [
      {
        id: "device",
        title: "",
        cards: [
          // Without it the page would not say whose line it shows.
          hasOtherLines
            ? {
                ...reloadedAfter("DEVICES_CAROUSEL_CARD", UPGRADE_EVENTS),
                preference: "MANDATORY",
              }
            : {
                ...reloadedAfter("WLS_DETAIL_HEADER_CARD", [...UPGRADE_EVENTS, ...PROFILE_EVENTS]),
                preference: "MANDATORY",
              },
          reloadedAfter("SUSPENDED_CARD", STATUS_EVENTS),
          reloadedAfter("WLS_CONTROL_CENTER_CARD", PAUSE_EVENTS),
          { name: "USAGE_DEVICE_DETAILS_CARD" },
          { name: "WLS_ASSOCIATED_PLAN_CARD" },
          { name: "DEVICE_PROTECTION_CARD" },
          { name: "DEVICE_HUB_WARRANTY_CARD" },
          { name: "DEVICE_HUB_INSTALLMENTS_CARD" },
          reloadedAfter("WLS_DEVICE_ASSOCIATION_CARD", PROFILE_EVENTS),
          { name: "ADVANCED_PROFILE_CARD" },
          reloadedAfter("WLS_SPEED_TEST_CARD", ["SPEED_TEST_COMPLETED"]),
          reloadedAfter("SERVICE_CHECKUP_CARD", STATUS_EVENTS),
          reloadedAfter("DEVICE_HUB_UPGRADE_CARD", UPGRADE_EVENTS),
          reloadedAfter("OPTIONS_AND_SETTINGS_CARD", STATUS_EVENTS),
          { name: "SLIM_RECENTLY_VIEWED_CARD", hideOnError: true },
        ],
      },
    ],
    analytics: pageReport("Device Hub", "accountoverview/devicehub"),
  };
};

export default page;
