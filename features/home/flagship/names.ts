/**
 * The names under which home's screen, page, cards and walkthrough are registered and found,
 * together with the entry that makes the screen known to the navigation's types.
 */
export const ZidaruduHomeStackScreenName = { ZIDARUDU_HOME: "ZidaruduHome" } as const;

export const ZIDARUDU_HOME_PAGE = "zidarudu-home-skeleton";

export const ZidaruduHomeCardIds = {
  ALERTS: "ALERTS_CARD",
  JUST_FOR_YOU: "JUST_FOR_YOU_CARD",
  IMAGE_WITH_CONTENT: "IMAGE_WITH_CONTENT_CARD",
} as const;

export const WALKTHROUGH_NATIVE_URI = "walkthrough";

declare module "@quarvel/frame/navigation/screens" {
  interface Screens {
    ZidaruduHome: undefined;
  }
}
