import { DataUsageScreenName } from "@quarvel/features/usage/names";

/** The tab's stack draws the first; the others are registered for all tabs by the rooms that own them. */
export const ActivityLanderStackScreenName = {
  ACTIVITY_LANDER_PAGE: "ActivityLanderDashboard",
  ACTIVITY_DATA_USAGE_LANDER: DataUsageScreenName.LANDER,
  ACTIVITY_EMPTY_LOCATION: "ActivityEmptyLocation",
  ACTIVITY_ACCOUNT_USAGE_LANDER_PAGE: DataUsageScreenName.ACCOUNT_USAGE_LANDER_PAGE,
} as const;

export const ACTIVITY_PAGE_SKELETON = "activity-lander-skeleton";

declare module "@quarvel/frame/navigation/screens" {
  interface Screens {
    ActivityLanderDashboard: { addHeaderHeightPadding?: boolean } | undefined;
    ActivityEmptyLocation: undefined;
  }
}
