/** The steps of the older tab sets. */
export const WirelessAccountLockStackScreenName = {
  WAL_STACK_NAVIGATOR: "WalStackNavigator",
  WIRELESS_ACCOUNT_LOCK_INTRO: "WirelessAccountLockIntro",
  WAL_ACCOUNT_SELECTION: "WalAccountSelection",
  WAL_LOCK_UNLOCK: "WalLockUnlock",
  WAL_TERMS_AND_CONDITIONS: "WalTermsAndConditions",
} as const;

/** The one page of the newest tab set, in a stack of its own. */
export const WalStackScreenName = {
  WAL_STACK_NAVIGATOR: "WAL_STACK_NAVIGATOR",
  WAL_LANDER_PAGE: "WAL_LANDER_PAGE",
} as const;

export const walLanderPageSkeletonId = "wal-lander-skeleton";

export const WirelessAccountLockCardNames = {
  TOP_SECTION_TITLE_CARD: "WAL_TOP_SECTION_TITLE_CARD",
  ADVANTAGE_SECTION_FOCUSED_ADVANTAGES_CARD: "WAL_ADVANTAGE_SECTION_FOCUSED_ADVANTAGES_CARD",
  ADVANTAGE_SECTION_LIST_ADVANTAGES_CARD: "WAL_ADVANTAGE_SECTION_LIST_ADVANTAGES_CARD",
  DEVICES_SECTION_DEVICE_LIST_CARD: "WAL_DEVICES_SECTION_DEVICE_LIST_CARD",
  CONFIRMATION_SWIPE_TO_CARD: "WAL_CONFIRMATION_SWIPE_TO_CARD",
} as const;

interface LockFlowParams {
  bottomTabBarHeight?: number;
  /** The opener's place, as analytics know it. */
  entrypointLocation?: string;
}

interface LockLanderParams {
  ban?: string;
  /** The line of the phone in hand. */
  deviceCTN?: string;
}

declare module "@quarvel/frame/navigation/screens" {
  interface Screens {
    WalStackNavigator: LockFlowParams | undefined;
    WirelessAccountLockIntro: undefined;
    WalAccountSelection: undefined;
    WalLockUnlock: LockFlowParams | undefined;
    WalTermsAndConditions: undefined;
    WAL_STACK_NAVIGATOR: LockLanderParams | undefined;
    WAL_LANDER_PAGE: LockLanderParams | undefined;
  }
}
