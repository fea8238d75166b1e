/*
 * Gives a short view of the shown line's plan, with a button to the plan's details in the app and
 * a link to change the plan on the site.
 */
import type { PlanOverviewData } from "@quarvel/features/wireless/plan";
import type { Card } from "../../frame/pages";
import { linkClick } from "../services/reports";
import { shownLine, toSite } from "../wireless-dashboard/linePage";
import { words } from "../wireless-dashboard/words";

const card: Card = (call) => {
  const { plan, name, device } = shownLine(call);
  const say = words[call.language].overview;
  // The highlights are the first three features, so their order in the plan decides what is shown
  // here; a plan with two features shows two.
  return {
    planName: plan.name[call.language],
    subtitle: `${name} · ${device.name}`,
    planHighlights: plan.features.slice(0, 3).map(({ title }) => title[call.language]),
    planOverviewCtas: [
      {
        title: say.planDetails,
        nativePageName: "devicePlanDetailsScreen",
        linkClick: linkClick("View_Plan_Details", "/myquarvelapp/virtual/services/wireless/plandetails"),
      },
      toSite(say.changePlan, "Change_Plan", "/acctmgmt/wireless/plan"),
    ],
  } satisfies PlanOverviewData;
};

export default card;
