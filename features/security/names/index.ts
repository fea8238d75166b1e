import type { Nested } from "@quarvel/frame/navigation/screens";

const named = <const Name extends string>(...names: Name[]) =>
  Object.fromEntries(names.map((name) => [name, name])) as { [Key in Name]: Key };

/** The newer dashboard's stack, and the screens in it. */
export const MsdbStackScreenName = {
  MSDB_STACK_NAVIGATOR: "MsdbStackNavigator",
  MSDB_OVERVIEW: "MSDB_OVERVIEW",
  MSDB_SCORE: "MSDB_SCORE",
  MSDB_DEVICE_DETAILS: "MSDB_DEVICE_DETAILS",
} as const;

export const MsdbScreenName = { MSDB_DEVICE_DETAILS_FS: "MsdbDeviceDetailsFs" } as const;

/** The pages that the server describes. */
export const MOBILE_SECURITY_PAGE_NAME = "mobileSecurity";
export const MOBILE_SECURITY_OVERVIEW_SKELETON_ID = "mobile-security-overview-skeleton";
export const MOBILE_SECURITY_SCORE_SKELETON_ID = "mobile-security-score-skeleton";
export const MOBILE_SECURITY_DEVICE_DETAILS_SKELETON_ID = "mobile-security-device-details-skeleton";
export const MOBILE_SECURITY_DEVICE_DETAILS_FS_SKELETON_ID = "mobile-security-device-details-fs-skeleton";

export const MobileSecurityDashboardCardName = named(
  "MSDB_OVERVIEW_GRAPH_CARD",
  "MSDB_OVERVIEW_SPAM_ALERT_CARD",
  "MSDB_DEVICE_CARD",
  "MSDB_WAL_REDESIGN_CARD",
  "MSDB_SCORE_CARD",
  "MSDB_DETAILS_OVERVIEW_CARD",
  "MSDB_DETAILS_MESSAGE_CARD",
  "MSDB_DETAILS_SCORE_CARD",
  "MSDB_DETAILS_CALL_PROTECTION_COUNTS_CARD",
  "MSDB_DETAILS_CALL_PROTECTION_SETTINGS_CARD",
  "MSDB_DETAILS_BLOCKED_CALLS_GRAPH_CARD",
  "MSDB_DETAILS_ACTION_CARD",
);

export const MobileSecurityDashboardFsCardName = named(
  "MSDB_DETAILS_BLOCKED_CALLS_GRAPH_FS_CARD",
  "MSDB_DETAILS_CALLS_PROTECTION_SETTINGS_FS_CARD",
  "MSDB_DETAILS_ACTION_FS_CARD",
  "MSDB_DETAILS_MOBILE_SECURITY_SCORE_FS_CARD",
  "MSDB_DETAILS_DOMIVO_FS_CARD",
  "MSDB_DEVICE_SECURITY_FS_CARD",
  "MSDB_DETAILS_OVERVIEW_TABS_FS_CARD",
);

/** What a press on a card's action does: it opens an app's store page, the app itself, or a page of the site. */
export const CardAction = { DOWNLOAD: "DOWNLOAD", MANAGE: "MANAGE", UPGRADE: "UPGRADE" } as const;
export type CardAction = keyof typeof CardAction;

/** Steps that are screens of a stack with the newer dashboard, and contents of one window with the older one. */
export const MobileSecurityModalStackScreenName = {
  FEATURES: "MOBILE_SECURITY_FEATURES",
  LEGAL: "MOBILE_SECURITY_LEGAL",
  SAFEGUARD_ACCOUNT_LOCK_BUTTON: "MOBILE_SECURITY_SAFEGUARD_ACCOUNT_LOCK_BUTTON",
  SAFEGUARD_INTRO: "MOBILE_SECURITY_SAFEGUARD_INTRO",
  SAFEGUARD_ACCOUNT_LIST: "MOBILE_SECURITY_SAFEGUARD_ACCOUNT_LIST",
  SAFEGUARD_MORE_INFO: "MOBILE_SECURITY_MORE_INFO",
  SAFEGUARD_TERMS_AND_CONDITIONS: "MOBILE_SECURITY_TERMS_AND_CONDITIONS",
  FEATURESREDESIGN: "MOBILE_SECURITY_FEATURES_REDESIGN",
} as const;
export type MobileSecurityModalName =
  (typeof MobileSecurityModalStackScreenName)[keyof typeof MobileSecurityModalStackScreenName];

/** Draws the steps of the account lock over the newer dashboard. */
export const SAFEGUARD_STACK = "MobileSecuritySafeguardStack";

/** How well a phone is protected. The server's labels begin with these words. */
export const MobileSecurityDeviceStatus = {
  BASIC_ACTIVE: "BASIC_ACTIVE",
  BASIC_NOT_ACTIVE: "BASIC_NOT_ACTIVE",
  PLUS_ACTIVE: "PLUS_ACTIVE",
  PLUS_NOT_ACTIVE: "PLUS_NOT_ACTIVE",
} as const;
export type MobileSecurityDeviceStatus = keyof typeof MobileSecurityDeviceStatus;

/** Call blocking tells two kinds of calls apart. */
export const RingmoatSettingsToggleId = { SPAM: "Spam", FRAUD: "Fraud" } as const;
export type RingmoatSettingsToggleId =
  (typeof RingmoatSettingsToggleId)[keyof typeof RingmoatSettingsToggleId];

export const RingmoatSettingsToggleAction = {
  ALLOW: "Allow",
  BLOCK: "Block",
  VOICEMAIL: "Voicemail",
} as const;
export type RingmoatSettingsToggleAction =
  (typeof RingmoatSettingsToggleAction)[keyof typeof RingmoatSettingsToggleAction];

/** What happens to one kind of a line's calls. */
export interface RingmoatToggle {
  id: RingmoatSettingsToggleId;
  action: RingmoatSettingsToggleAction;
  description?: string;
  display?: string;
}

/** The settings of one line. */
export interface RingmoatSettingsStatus {
  ctn: string;
  toggles: RingmoatToggle[];
}

/** The phone whose details are asked for. */
interface PhoneParams {
  lineNumber?: string;
}

declare module "@quarvel/frame/navigation/screens" {
  interface Screens {
    MsdbStackNavigator: Nested<"MSDB_OVERVIEW" | "MSDB_SCORE" | "MSDB_DEVICE_DETAILS"> | undefined;
    MSDB_OVERVIEW: { isMsdbOverviewGraphCardViewable?: boolean; headerOptions?: object } | undefined;
    MSDB_SCORE: PhoneParams | undefined;
    MSDB_DEVICE_DETAILS: PhoneParams | undefined;
    MsdbDeviceDetailsFs: PhoneParams | undefined;
    MobileSecuritySafeguardStack: undefined;
    MOBILE_SECURITY_SAFEGUARD_INTRO: undefined;
    MOBILE_SECURITY_SAFEGUARD_ACCOUNT_LIST: undefined;
    MOBILE_SECURITY_MORE_INFO: undefined;
    MOBILE_SECURITY_TERMS_AND_CONDITIONS: undefined;
    msdbModal: undefined;
  }
}
