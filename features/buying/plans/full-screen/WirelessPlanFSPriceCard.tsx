import { useFeatureFlagEnabled } from "@quarvel/core/flags";
import { AgnosticPdpScreenName } from "@quarvel/features/buying/names";
import { wirelessPlanFSTestIds } from "../names";
import { PlanPriceBar } from "../PlanPriceBar";
import type { PlanPriceCardAnalytics, PlanPriceCardData } from "../planPage";
import { useContinueWithPlan } from "../useContinueWithPlan";

interface PriceCardProps {
  data?: PlanPriceCardData;
  analytics?: PlanPriceCardAnalytics;
}

export function WirelessPlanFSPriceCard({ data, analytics }: PriceCardProps) {
  const areAddOnsNewer = useFeatureFlagEnabled("SVC_ENABLE_AGNOSTIC_V2_ZIDARUDU");
  const { ADD_ON_PAGE, WIRELESS_ADD_ONS_FS_PAGE } = AgnosticPdpScreenName;
  const addOnsScreen = areAddOnsNewer ? WIRELESS_ADD_ONS_FS_PAGE : ADD_ON_PAGE;
  const plan = useContinueWithPlan({ data, analytics, addOnsScreen });
  return <PlanPriceBar data={data} plan={plan} testIds={wirelessPlanFSTestIds} />;
}
