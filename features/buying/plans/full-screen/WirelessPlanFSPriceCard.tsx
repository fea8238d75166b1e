/*
 * Fills the shared price bar for the full-screen plan page. A feature flag, read during render,
 * picks where the bar leads: WIRELESS_ADD_ONS_FS_PAGE when it is on, ADD_ON_PAGE otherwise.
 */
import { useFeatureFlagEnabled } from "@quarvel/core/flags";
import { AgnosticPdpScreenName } from "@quarvel/features/buying/names";
import { wirelessPlanFSTestIds } from "../names";
import { PlanPriceBar } from "../PlanPriceBar";
import type { PlanPriceCardProps } from "../plans";

export function WirelessPlanFSPriceCard({ data, analytics }: PlanPriceCardProps) {
  const areAddOnsNewer = useFeatureFlagEnabled("SVC_ENABLE_AGNOSTIC_V2_ZIDARUDU");
  const { ADD_ON_PAGE, WIRELESS_ADD_ONS_FS_PAGE } = AgnosticPdpScreenName;
  return (
    <PlanPriceBar
      data={data}
      analytics={analytics}
      addOnsScreen={areAddOnsNewer ? WIRELESS_ADD_ONS_FS_PAGE : ADD_ON_PAGE}
      testIds={wirelessPlanFSTestIds}
    />
  );
}
