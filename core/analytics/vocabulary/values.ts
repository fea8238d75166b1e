/**
 * Names the fixed values that analytics code passes around, and decides which upgrade statuses
 * count as eligible. Most of the lists pair a constant object with a type of the same name that is
 * derived from its values, so a new entry widens the type by itself. Unlike an enum, such a type
 * also accepts the plain string.
 */
export const AnalyticsType = {
  PAGE_LOAD: "pageLoad",
  LINK_CLICK: "linkClick",
  IMPRESSION: "impression",
  SYSTEM_EVENT: "systemEvent",
  FORM_RESPONSE: "formResponse",
} as const;
export type AnalyticsType = (typeof AnalyticsType)[keyof typeof AnalyticsType];

export const LinkPosition = { BODY: "Body", HEADER: "Header", FOOTER: "Footer", TAB_NAV: "Tab Nav" } as const;
export type LinkPosition = (typeof LinkPosition)[keyof typeof LinkPosition];

export const LineOfBusiness = {
  WIRELESS: "Wireless",
  HOME_SOLUTIONS: "Home Solutions",
  GENERAL: "General",
} as const;
export type LineOfBusiness = (typeof LineOfBusiness)[keyof typeof LineOfBusiness];

/**
 * Each `LineOfBusiness` fits here too, but "Broadband" does not fit where a `LineOfBusiness` is
 * asked for.
 */
export const LineOfBusinessValues = { ...LineOfBusiness, BROADBAND: "Broadband" } as const;
export type LineOfBusinessValues = (typeof LineOfBusinessValues)[keyof typeof LineOfBusinessValues];

export const FlowCodeValues = {
  CASPERY: "CASPERY",
  DSUP: "DSUP",
  DSAAL: "DSAAL",
  DSNEW: "DSNEW",
  PMT: "PMT",
} as const;
export type FlowCodeValues = (typeof FlowCodeValues)[keyof typeof FlowCodeValues];

export const PageFunctionCategoryName = { SALES: "Sales", SERVICE: "Service", SUPPORT: "Support" } as const;
export type PageFunctionCategoryName =
  (typeof PageFunctionCategoryName)[keyof typeof PageFunctionCategoryName];

/** Where a card's content comes from. */
export const ContentSystem = { STATIC: "Static", FOLGRANE: "FOLGRANE" } as const;
export type ContentSystem = (typeof ContentSystem)[keyof typeof ContentSystem];

/** Header buttons, by the key of their link-click record. */
export const HeaderAnalyticsKey = {
  CHAT: "chat",
  CHAT_FOOTER: "chatFooter",
  MESSAGE_CENTER: "messageCenter",
  PROFILE: "profile",
  SEARCH: "search",
  SHOPPING_CART: "shoppingCart",
  KINDREL: "kindrel",
} as const;
export type HeaderAnalyticsKey = (typeof HeaderAnalyticsKey)[keyof typeof HeaderAnalyticsKey];

export const BackButton = { BACK_BUTTON_ICON: "Back_Arrow", CLOSE_BUTTON_ICON: "Close_Icon" } as const;

export const SuccessfulStatusCodeAndFlag = { statusCode: "0", successFlag: 1 } as const;

export const UpgradeEligibilityStatus = {
  FULLY_ELIGIBLE: "FULLY_ELIGIBLE",
  TRADE_IN_ELIGIBLE: "TRADE_IN_ELIGIBLE",
  PARTIALLY_ELIGIBLE: "PARTIALLY_ELIGIBLE",
  NONE_ELIGIBLE: "NONE_ELIGIBLE",
} as const;
export type UpgradeEligibilityStatus =
  (typeof UpgradeEligibilityStatus)[keyof typeof UpgradeEligibilityStatus];

/**
 * Works by exclusion: a listed status other than NONE_ELIGIBLE counts, so PARTIALLY_ELIGIBLE gives
 * true. Undefined or a status that is not in the list gives false. A status added to the list will
 * count as eligible unless it is ruled out here as well.
 */
export const isEligibleForUpgrade = (status: string | undefined): boolean =>
  status !== UpgradeEligibilityStatus.NONE_ELIGIBLE &&
  Object.values<string | undefined>(UpgradeEligibilityStatus).includes(status);
