/**
 * Names the home screens and skeletons, and adds ZidaruduHome to the navigation types as a screen
 * without params.
 */
export const MAIN_PAGE = "MainPage";

export const ZidaruduHomeStackScreenName = { ZIDARUDU_HOME: "ZidaruduHome" } as const;

export const HOME_SKELETON_ID = "home-skeleton";
export const ZIDARUDU_HOME_SKELETON_ID = "zidarudu-home-skeleton";

declare module "@quarvel/frame/navigation/screens" {
  interface Screens {
    ZidaruduHome: undefined;
  }
}
