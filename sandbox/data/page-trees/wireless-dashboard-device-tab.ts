/*
 * Lists the device tab's cards in two bands: protection and warranty on blue, device information
 * on gray. Of the call, only the language is read, for the title.
 */
import * as names from "@quarvel/features/wireless/names";
import type { TreePage } from "../../frame/pages";
import { band, group } from "../wireless-dashboard/linePage";
import { words } from "../wireless-dashboard/words";

const page: TreePage = ({ language }) => ({
  sections: [
    band(
      "cover",
      "Blue",
      group([names.WIRELESS_DASHBOARD_DEVICE_PROTECTION_CARD, names.WIRELESS_DASHBOARD_WARRANTY_CARD]),
    ),
    band("about", "Gray", group([names.WIRELESS_DASHBOARD_DEVICE_INFO_CARD], words[language].aboutTitle)),
  ],
});

export default page;
