/** Names of the data layer that reporting reads. */
export const AdbReportingPagePropertyNames = {
  PAGE_FUNCTION_PROPERTY_NAME: "page.category.pageFunction",
  LINE_OF_BUSINESS_PROPERTY_NAME: "page.pageInfo.lineOfBusiness",
  LANGUAGE_PROPERTY_NAME: "page.pageInfo.language",
  FRIENDLY_PAGE_NAME_PROPERTY_NAME: "page.pageInfo.friendlyPageName",
  PAGE_OWNERSHIP_PROPERTY_NAME: "page.category.pageOwnership",
  URL_PROPERTY_NAME: "page.location.url",
  APPLICATION_NAME_PROPERTY_NAME: "page.category.applicationName",
  VIEWED_UI_EXPERIENCE_PROPERTY_NAME: "page.pageInfo.viewedUIExperience",
  FLOW_CODE_PROPERTY_NAME: "page.pageInfo.flowCode",
  RESPONSIVE_WEB_DESIGN_FLAG_PROPERTY_NAME: "page.pageInfo.responsiveWebDesignFlag",
} as const;

export const AdbReportingUserPropertyNames = {
  SERVICE_SEGMENT_PROPERTY_NAME: "user.account.serviceSegment",
  LOGIN_TYPE_PROPERTY_NAME: "user.login.type",
  LOGIN_SOURCE_PROPERTY_NAME: "user.login.loginSource",
  USER_TYPE_PROPERTY_NAME: "user.login.userType",
  SLID_ASSOC_ACCTS_PROPERTY_NAME: "user.account.slidAssocAccts",
  LOGIN_ID_PROPERTY_NAME: "user.login.id",
  SLID_ALIAS_FLAG_PROPERTY_NAME: "user.account.slidAliasFlag",
} as const;

/** Ids of the reporting events in "&&events". */
export const AdobeReportingEvents = { PAGE_LOAD: "event352", LINK_CLICK: "event353" } as const;

export const PRODUCTS = "&&products";
export const EVENTS = "&&events";
/** Stands in product strings of the content for a position that the caller knows. */
export const TEMPLATE_INDEX = "[[templateIndex]]";

export const pageFunctionCatagory = "page.category.pageFunction";
export const pageInfoLineOfBusiness = "page.pageInfo.lineOfBusiness";
export const pageInfoFlowCode = "page.pageInfo.flowCode";
export const userUUID = "user.uuid";
/** The account number in focus. */
export const focusBan = "user.focusBan";

export const addToCardEvents = "scAdd,event52,event99,event48";
export const cardUpgradeSubmitEvents = "scAdd,event52";
export const upgradeSubmitEvents = "event21,event13";

/** The two fields that a page model carries at its top. */
export const pageVisitFields = {
  FRIENDLY_PAGE_NAME: "page.pageInfo.friendlyPageName",
  LOCATION_URL: "page.location.url",
} as const;

export const OptionalDataFields = {
  FOCUS_BAN: focusBan,
  PRODUCTS,
  PAGE_FUNCTION: pageFunctionCatagory,
  LINE_OF_BUSINESS: pageInfoLineOfBusiness,
  FLOW_CODE: pageInfoFlowCode,
  PAGE_OWNERSHIP: "page.category.pageOwnership",
  PAGE_GROUP: "page.category.pageGroup",
  PRODUCT_TYPE: "page.attributes.productType",
  ADDRESS_BAR_FULL_URL: "page.location._addressBarFullURL",
  DISPLAYED_MESSAGE: "page.pageInfo.displayedMessage",
  PAGE_REFERRAL_FLOW: "page.pageInfo.referralFlow",
} as const;

/** True in the page load of a modal; its feature calls `AnalyticsMORVASK.modalClosed` at the end. */
export const pageLoadModalKey = "pageLoadModal";
