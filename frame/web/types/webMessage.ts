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
export type WebModules = (typeof WebModules)[keyof typeof WebModules];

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
export type WebFuncName = (typeof WebFuncName)[keyof typeof WebFuncName];

/** What a page in the in-app browser posts to the app. Pages of single features send fields of their own. */
export interface WebMessage {
  module: string;
  functionName?: string;
  data?: Record<string, unknown>;
  /** The page's function that hears of a failure. */
  errorCallbackName?: string;
  /** The page's function that hears of a success. */
  callbackName?: string;
  /** The module's name in the older form of iOS pages. */
  nativeMethodName?: string;
  /** A hand-off kind in the older form of iOS pages. */
  handoffString?: string;
  [field: string]: unknown;
}

/** Runs a script in the page that sent the message. */
export type InjectScript = (script: string) => void;

export interface WebMessageConsumer {
  onWebMessage: (message: WebMessage, inject: InjectScript) => unknown;
}
