/*
 * Lays out the plan overview page in two bands, the plan on white and its costs on gray. Only the
 * heading over the costs depends on the caller's language.
 */
import * as names from "@quarvel/features/wireless/names";
import type { TreePage } from "../../frame/pages";
import { pageReport } from "../services/reports";
import { band, group } from "../wireless-dashboard/linePage";
import { words } from "../wireless-dashboard/words";

const page: TreePage = ({ language }) => ({
  sections: [
    band("plan", "White", group([names.DEVICE_PLAN_OVERVIEW_CARD])),
    band("costs", "Gray", group([names.WIRELESS_PLAN_COST_DETAILS_CARD], words[language].overview.costs)),
  ],
  analytics: pageReport(names.DEVICE_PLAN_OVERVIEW_PAGE, "services/wireless/planoverview"),
});

export default page;
