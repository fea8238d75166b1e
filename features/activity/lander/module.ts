/*
 * Hands the frame the activity tab when `init` runs: its stack with three card names, the parent
 * of its landing page, and the quick links card with a placeholder. The screen and the card sit
 * behind dynamic imports, so registering them loads neither.
 */
import { ActivityLanderStackScreenName } from "@quarvel/features/activity/names";
import { registerScreenParent } from "@quarvel/frame/navigation/root";
import { ZidaruduTabScreenName } from "@quarvel/frame/navigation/screen-names";
import { ActivityDashboardCards } from "@quarvel/frame/pages/card-factory/names";
import { lazyComponent, register } from "@quarvel/frame/register";

export const activityLanderModule = {
  init() {
    register.tabStack("activity", () => import("./ActivityLanderStackScreen"), [
      ActivityDashboardCards.ACTIVITY_QUICK_LINKS_CARD,
      "ACTIVITY_DATA_USAGE_CARD",
      "ACTIVITY_DEVICE_GROUPS_CARD",
    ]);
    registerScreenParent(ZidaruduTabScreenName.CONTROLS, ActivityLanderStackScreenName.ACTIVITY_LANDER_PAGE);
    register.skeletonCard(
      ActivityDashboardCards.ACTIVITY_QUICK_LINKS_CARD,
      () => import("./QuickLinkSection"),
      lazyComponent<object>(() => import("./QuickLinkSection").then((file) => file.QuickLinkSectionSkeleton)),
    );
  },
};
