import { AddOnPageStackScreenName } from "@quarvel/features/buying/names";
import { wirelessPlanConfTestIds } from "../names";
import { PlanPriceBar } from "../PlanPriceBar";
import type { PlanPriceCardAnalytics, PlanPriceCardData } from "../planPage";
import { useContinueWithPlan } from "../useContinueWithPlan";

interface PriceCardProps {
  data?: PlanPriceCardData;
  analytics?: PlanPriceCardAnalytics;
}

export function WirelessPlanPriceCard({ data, analytics }: PriceCardProps) {
  const addOnsScreen = AddOnPageStackScreenName.ADD_ON_PAGE;
  const plan = useContinueWithPlan({ data, analytics, addOnsScreen });
  return <PlanPriceBar data={data} plan={plan} testIds={wirelessPlanConfTestIds} />;
}
