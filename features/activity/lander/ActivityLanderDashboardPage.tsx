import { useAppSelector } from "@quarvel/core/store";
import { ACTIVITY_PAGE_SKELETON } from "@quarvel/features/activity/names";
import { DeviceAndGroupsLanderSectionSkeleton } from "@quarvel/features/device-groups/cards";
import { UsageCardPlaceholder } from "@quarvel/features/usage/views";
import { ForCustomers } from "@quarvel/frame/login/for-customers";
import { SkeletonPage } from "@quarvel/frame/pages/skeleton-page/page";
import { Space } from "@quarvel/ui/design-system/tokens";
import { View } from "react-native";
import { ActivityLanderBanSwitcher, selectLanderBan } from "./ActivityLanderBanSwitcher";
import { QuickLinkSectionSkeleton } from "./QuickLinkSection";
import { text } from "./texts";

export function ActivityLanderDashboardPage() {
  const accountNumber = useAppSelector(selectLanderBan);
  return (
    <ForCustomers title={text("activityLander.signInFirst")}>
      <SkeletonPage
        pageName={ACTIVITY_PAGE_SKELETON}
        skeletonId={ACTIVITY_PAGE_SKELETON}
        shouldUseGetSkeletonV2
        shouldUseGetCardsV2
        // Another account begins a new page, so no card keeps the home before.
        contextParams={{ accountNumber }}
        redirectToMainPage={stayHere}
        CustomSkeletonPage={Placeholder}
        // It stays while a home loads or fails: it is the way to the others.
        ListHeaderComponent={ActivityLanderBanSwitcher}
        ListFooterComponent={Foot}
      />
    </ForCustomers>
  );
}

/** A tab's first page is the main page already. */
const stayHere = () => {};

const Foot = () => <View style={{ height: Space._4Xl }} />;

/** What its first cards leave in their places while they load. */
const Placeholder = () => (
  <>
    <QuickLinkSectionSkeleton />
    <UsageCardPlaceholder />
    <DeviceAndGroupsLanderSectionSkeleton />
  </>
);
