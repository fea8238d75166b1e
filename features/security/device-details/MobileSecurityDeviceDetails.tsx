/*
 * Ties BandedPage to the phone details skeleton and to the line number from the route.
 */
import {
  MOBILE_SECURITY_DEVICE_DETAILS_SKELETON_ID,
  MOBILE_SECURITY_PAGE_NAME,
} from "@quarvel/features/security/names";
import { useScreenParams } from "@quarvel/frame/navigation/screens";
import { BandedPage } from "./band/BandedPage";
import { MsdbDetailsOverviewSkeleton } from "./carousel/MsdbDetailsOverviewSkeleton";
import { MsdbDetailsScoreSkeleton } from "./score/MsdbDetailsScoreSkeleton";

/** How one phone is protected. The customer swipes on to the others. */
export function MobileSecurityDeviceDetails() {
  // Without route params the empty object leaves lineNumber undefined, and the page still renders.
  const { lineNumber } = useScreenParams("MSDB_DEVICE_DETAILS") ?? {};
  return (
    <BandedPage
      pageName={MOBILE_SECURITY_PAGE_NAME}
      skeletonId={MOBILE_SECURITY_DEVICE_DETAILS_SKELETON_ID}
      lineNumber={lineNumber}
      CustomSkeletonPage={Placeholder}
    />
  );
}

/**
 * Defined outside the page so that its identity lasts; a component created during render would be
 * a new type each time and remount.
 */
const Placeholder = () => (
  <>
    <MsdbDetailsOverviewSkeleton />
    <MsdbDetailsScoreSkeleton />
  </>
);
