export const HOME_SKELETON_ID = "home-skeleton";
