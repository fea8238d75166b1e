import type { Page } from "../../frame/pages";
import { reloadedAfter, STATUS_EVENTS } from "../services/reloading";
import { pageReport } from "../services/reports";

const page: Page = () => ({
  sections: [
    {
      id: "device",
      title: "",
      cards: [
        // Without it the page would not say whose line it shows.
        {
          ...reloadedAfter("DEVICES_CAROUSEL_CARD", STATUS_EVENTS),
          preference: "MANDATORY",
          choosesLine: true,
        },
        reloadedAfter("SUSPENDED_CARD", STATUS_EVENTS),
        { name: "USAGE_DEVICE_DETAILS_CARD" },
        { name: "DEVICE_PROTECTION_CARD" },
        { name: "DEVICE_HUB_WARRANTY_CARD" },
        { name: "DEVICE_HUB_INSTALLMENTS_CARD" },
        reloadedAfter("SERVICE_CHECKUP_CARD", STATUS_EVENTS),
        reloadedAfter("DEVICE_HUB_UPGRADE_CARD", STATUS_EVENTS),
        reloadedAfter("OPTIONS_AND_SETTINGS_CARD", STATUS_EVENTS),
        { name: "SLIM_RECENTLY_VIEWED_CARD", hideOnError: true },
      ],
    },
  ],
  analytics: pageReport("Device Hub", "accountoverview/devicehub"),
});

export default page;
