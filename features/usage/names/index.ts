// The usage screens' names. This room imports nothing, so that every room and the sandbox can.

/** Both open inside whichever tab is in front. */
export const DataUsageScreenName = {
  LANDER: "DataUsageLander",
  ACCOUNT_USAGE_LANDER_PAGE: "AccountUsageLander",
} as const;

export const DataUsageType = { WIRELESS: "wireless", INTERNET: "internet" } as const;
export type DataUsageType = (typeof DataUsageType)[keyof typeof DataUsageType];

export const HOME_USAGE_WIDGET = "HOME_USAGE_WIDGET";
export const ACTIVITY_DATA_USAGE_CARD = "ACTIVITY_DATA_USAGE_CARD";

export interface LanderProps {
  usageType?: DataUsageType;
  /** The home, for internet usage. */
  ban?: string;
}

declare module "@quarvel/frame/navigation/screens" {
  interface Screens {
    DataUsageLander: { landerProps?: LanderProps } | undefined;
    AccountUsageLander: LanderProps | undefined;
  }
}
