/*
 * Shows the score skeleton's page through BandedPage, for the line number in the MSDB_SCORE route.
 */
import {
  MOBILE_SECURITY_PAGE_NAME,
  MOBILE_SECURITY_SCORE_SKELETON_ID,
} from "@quarvel/features/security/names";
import { useScreenParams } from "@quarvel/frame/navigation/screens";
import { BandedPage } from "./band/BandedPage";
import { MsdbDetailsOverviewSkeleton } from "./carousel/MsdbDetailsOverviewSkeleton";

export function MsdbSecuritySectionPage() {
  // The empty object keeps the destructuring from throwing when the route has no params.
  const { lineNumber } = useScreenParams("MSDB_SCORE") ?? {};
  return (
    <BandedPage
      pageName={MOBILE_SECURITY_PAGE_NAME}
      skeletonId={MOBILE_SECURITY_SCORE_SKELETON_ID}
      lineNumber={lineNumber}
      CustomSkeletonPage={MsdbDetailsOverviewSkeleton}
    />
  );
}
