/*
 * Lists the controls page's cards in one section, with quick links and data usage marked PRIORITY.
 * The device groups card reloads on status events and also after a device or profile update or a
 * reboot.
 */
import type { Page } from "../../frame/pages";
import { reloadedAfter, STATUS_EVENTS } from "../services/reloading";
import { pageReport } from "../services/reports";

const page: Page = () => ({
  sections: [
    {
      id: "controls",
      title: "",
      cards: [
        { ...reloadedAfter("ACTIVITY_QUICK_LINKS_CARD", STATUS_EVENTS), preference: "PRIORITY" },
        { name: "ACTIVITY_DATA_USAGE_CARD", preference: "PRIORITY" },
        reloadedAfter("ACTIVITY_DEVICE_GROUPS_CARD", [
          ...STATUS_EVENTS,
          "DEVICE_AND_PROFILE_UPDATE_EVENT",
          "RG_REBOOT_OCCURRED",
        ]),
        { name: "ACTIVITY_FAMILY_LOCATION_CARD" },
      ],
    },
  ],
  analytics: pageReport("Controls", "controls"),
});

export default page;
