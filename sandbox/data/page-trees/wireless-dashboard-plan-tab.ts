/*
 * Lists the plan tab's cards in two bands, costs first. The second band holds two groups with
 * their own titles, so add-ons and connection cards share one gray background. Only the titles
 * depend on the call's language.
 */
import { WIRELESS_DASHBOARD_DEVICE_SPEED_TEST_CARD } from "@quarvel/features/speed-test/names";
import * as names from "@quarvel/features/wireless/names";
import type { TreePage } from "../../frame/pages";
import { band, group } from "../wireless-dashboard/linePage";
import { words } from "../wireless-dashboard/words";

const page: TreePage = ({ language }) => ({
  sections: [
    band("costs", "Blue", group([names.PLAN_CARD, names.WIRELESS_INSTALLMENTS_CARD])),
    band(
      "more",
      "Gray",
      group([names.WIRELESS_DASHBOARD_ADDONS_CARD], words[language].addOnsTitle),
      group(
        [WIRELESS_DASHBOARD_DEVICE_SPEED_TEST_CARD, names.WIRELESS_DASHBOARD_REFRESH_CARD],
        words[language].connectionTitle,
      ),
    ),
  ],
});

export default page;
