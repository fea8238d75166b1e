/** The addressees that web pages know in the app. */
export const WebModules = {
  MASTER_CARD: "MasterCard",
  PDF: "Pdf",
  PDF_LEGACY: "openFocusAccountPdf",
  APPLE_PAY: "ApplePay",
  GENERIC: "generic",
  SHOW_NATIVE_OVERVIEW: "showNativeOverview",
  SHOW_CBO_ON_BACK: "showCBOOnBack",
  PRINT_CALL: "printCall",
  OPINION_LAB_CLOSED: "opinionLabClosed",
  SHOPPING_CART: "ShoppingCart",
  OPEN_CHAT: "openChat",
  TRUSTLY: "Trustly",
  WEB_PAGE_LOADED: "WebPageLoaded",
  LOGOUT: "logout",
  LOGIN: "login",
  MFE_TO_BRENLOW_REDIRECT: "MfetoBRENLOWRedirect",
  WEBVIEW_SCROLL_ANIMATION: "WebviewScrollAnimation",
  HEADER_FOOTER_VISIBILITY: "HeaderFooterVisibility",
} as const;
/**
 * The union of the values, not of the keys: "Pdf" fits and "PDF" does not.
 */
export type WebModules = (typeof WebModules)[keyof typeof WebModules];

/**
 * LOGOUT and LOGIN have the same texts here as in `WebModules`, so the string alone does not tell
 * from which set it comes, and the compiler takes either constant for the other.
 */
export const WebFuncName = {
  CLICK_2_PAY: "invokeClickToPay",
  TRUSTLY: "invokeOauthBank",
  TRUSTLY_SUCCESS: "invokeOauthBankSuccess",
  TRUSTLY_CLOSE: "trustlyClose",
  PDF_RIA: "invokePdf",
  PDF_BILL: "billPdf",
  INVOKE_REFRESH: "invokeRefresh",
  CHECK_APPLE_PAY_SUPPORT: "isApplePaySupported",
  INVOKE_APPLE_PAY: "invokeApplePay",
  LOGOUT: "logout",
  LOGIN: "login",
  SET_HEADER_AND_FOOTER_VISIBILITY: "setHeaderAndFooterVisibility",
} as const;
/**
 * Without `as const` above, this would widen to plain `string` and accept any text.
 */
export type WebFuncName = (typeof WebFuncName)[keyof typeof WebFuncName];
