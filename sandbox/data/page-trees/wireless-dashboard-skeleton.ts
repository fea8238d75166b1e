/*
 * Returns one section with the device details card alone, in a layout without spacing or
 * background color, plus the page report. The call is not read.
 */
import * as names from "@quarvel/features/wireless/names";
import type { TreePage } from "../../frame/pages";
import { pageReport } from "../services/reports";
import { group } from "../wireless-dashboard/linePage";

const page: TreePage = () => ({
  sections: [
    {
      id: "device",
      layoutType: "SINGLE_CARD_WITH_NO_SPACING",
      subSections: [group([names.WIRELESS_DASHBOARD_DEVICE_DETAILS_CARD])],
    },
  ],
  analytics: pageReport("Wireless Dashboard", "services/wireless/devicedetails"),
});

export default page;
