/*
 * Shows the shown line's plan with its name and labels in the customer's language.
 */
import type { PlanCardData } from "@quarvel/features/wireless/dashboard";
import type { Card } from "../../frame/pages";
import { linkClick } from "../services/reports";
import { shownLine } from "../wireless-dashboard/linePage";
import { words } from "../wireless-dashboard/words";

const card: Card = (call) => {
  const { plan } = shownLine(call);
  // `basePrice` is in dollars, so 6500 cents is sent as 65. It covers the plan alone, without
  // add-ons.
  return {
    planName: plan.name[call.language],
    basePrice: plan.monthlyCents / 100,
    labels: words[call.language].plan,
    linkClick: linkClick("Plan_Card", "/myquarvelapp/virtual/services/wireless/planoverview"),
  } satisfies PlanCardData;
};

export default card;
