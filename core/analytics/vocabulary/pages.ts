/** Pages as reporting knows them. A few callers send the name itself as the friendly page name. */
export const PageName = {
  ACCESSORIES_LEGAL_PAGE: "Accessories Legal",
  ACCOUNT: "Account",
  ACCOUNT_OVERVIEW_PAGE: "Account Overview",
  BILLING_DETAILS_PAGE: "Make Payment Billing Details",
  BILL_HISTORY_PAGE: "Bill History",
  CARD_ON_FILE_TNC_MODAL: "Card On File Terms Modal",
  CHECK_YOUR_DEVICE_PAGE: "Check Your Device",
  CHOOSE_CURRENT_DEVICE: "Choose Current Device",
  CHOOSE_NEW_DEVICE: "Choose New Device",
  DEVICE_CONDITIONS_PAGE: "Device Conditions",
  DEVICE_DETAILS_PAGE: "Device Details",
  DEVICE_HUB: "Device Hub",
  DEVICE_UPGRADE_ERROR_MODAL: "Device Upgrade Error Modal",
  DOWNTIME: "Downtime",
  EDIT_PAYMENT_PAGE: "Edit Payment",
  EULA_MODAL_PAGE: "License Agreement Modal",
  FORCE_UPGRADE_PAGE: "Force Upgrade",
  HEADER: "Header",
  HOME_PAGE: "Home",
  HYLA_CHECK_YOUR_DEVICE_PAGE: "Trade In Check Your Device",
  INSPECTION_TIPS: "Inspection Tips",
  INSURANCE_DEDUCTIBLE_SCREEN: "Insurance Deductible",
  INSURANCE_ITEM: "Insurance Item",
  INSURANCE_NO_THANKS: "Insurance No Thanks",
  INTERNET: "Internet",
  INTERNET_HUB: "Internet Hub",
  LEGAL_DETAILS_PAGE: "Legal Details",
  LOGIN: "Login",
  MESSAGE_CENTER_EXPANDED_VIEW: "Message Center Message",
  MESSAGE_CENTER_MAIN: "Message Center",
  MSDB_RINGMOAT_MODAL: "Mobile Security Call Blocking Modal",
  MSDB_PAGE: "Mobile Security",
  MSDB_PLAN_INFORMATION_MODAL: "Mobile Security Plan Information Modal",
  MY_DEVICE_PAGE: "My Device",
  NATIVE_AGNOSTIC_PDP: "Device Product Details",
  NON_HYLA_CHECK_YOUR_DEVICE_PAGE: "No Trade In Check Your Device",
  PAYMENT_CONFIRMATION_PAGE: "Payment Confirmation",
  PAYMENT_HISTORY_PAGE: "Payment History",
  PROFILE: "Profile",
  SELECT_BRAND_PAGE: "Select Brand",
  SELECT_CAPACITY_PAGE: "Select Capacity",
  SELECT_MODEL_PAGE: "Select Model",
  SHOP: "Shop",
  SHOP_PAGE: "Shop Landing",
  SIGN_IN: "Sign In",
  SOFT_UPGRADE_PAGE: "Soft Upgrade",
  STORED_PAYMENT_METHODS: "Stored Payment Methods",
  SUPPORT: "Support",
  TAB_NAV: "Tab Nav",
  VOVOVAVAZ_SHOP: "Vovovavaz Shop",
  WBB_CHANGE_ADDRESS_MODAL_PAGE: "Wireless Broadband Change Address Modal",
  WBB_CHECKOUT: "Wireless Broadband Checkout",
  WBB_CONFIGURATION: "Wireless Broadband Configuration",
  WBB_EMAIL_VERIFICATION: "Wireless Broadband Email Verification",
  WBB_HOME: "Wireless Broadband Home",
  WBB_MISSING_INFO: "Wireless Broadband Missing Information",
  WBB_SERVICE_ADDRESS_NOT_QUALIFIED_MODAL: "Wireless Broadband Address Not Qualified Modal",
  WEB_VIEW_WIRELESS_LOADER: "Wireless Web Loader",
  WIRELESS_PLAN_DETAILS_PAGE: "Wireless Plan Details",
} as const;
/**
 * The union of the titles, such as "Bill History", and not of the keys, such as BILL_HISTORY_PAGE.
 */
export type PageName = (typeof PageName)[keyof typeof PageName];

/** Pages that callers name by another key than a `PageName`. */
const OTHER_PAGES = {
  WbbCheckout: "Wireless Broadband Order",
  WbbConfiguration: "Wireless Broadband Plan Configuration",
  WbbMakePayment: "Wireless Broadband Payment",
  WbbProductDetailsPage: "Wireless Broadband Product Details",
  WbbSpecifications: "Wireless Broadband Specifications",
  NetworkHealthPage: "Network Health",
  MobileSecurityRingmoatSettings: "Call Blocking Settings",
  MobileSecurityRingmoatSpamSettings: "Call Blocking Spam Settings",
  MobileSecurityRingmoatFraudSettings: "Call Blocking Fraud Settings",
  MSDB_OVERVIEW: "Mobile Security Overview",
  MSDB_SCORE: "Mobile Security Score",
  MSDB_DEVICE_DETAILS: "Mobile Security Device Details",
  MOBILE_SECURITY_FEATURES: "Mobile Security Features Modal",
  MOBILE_SECURITY_FEATURES_REDESIGN: "Mobile Security Features Redesign Modal",
  MOBILE_SECURITY_LEGAL: "Mobile Security Legal Modal",
  MOBILE_SECURITY_SAFEGUARD_INTRO: "Account Lock Introduction Modal",
  MOBILE_SECURITY_SAFEGUARD_ACCOUNT_LIST: "Account Lock Accounts Modal",
  MOBILE_SECURITY_MORE_INFO: "Account Lock More Information Modal",
  MOBILE_SECURITY_TERMS_AND_CONDITIONS: "Account Lock Terms Modal",
} as const;

/**
 * What the tables are looked up by: a `PageName` by its title, an extra page by its key in
 * `OTHER_PAGES`. So "Wireless Broadband Checkout" and "WbbCheckout" are both valid and stand for
 * different pages, while "WBB_CHECKOUT" is neither and finds nothing.
 */
type PageKey = PageName | keyof typeof OTHER_PAGES;
/** Complete for the known pages; any other key may be looked up and finds nothing. */
type PageTable = Record<PageKey, string> & Record<string, string | undefined>;

/**
 * Builds one table from both sets of pages, with `describe` turning each title into the entry's
 * value. It runs twice while the module loads, once for names and once for addresses, so both
 * tables have the same keys. `describe` sees the title alone: two keys with equal titles would get
 * equal values.
 */
function tableOf(describe: (title: string) => string): PageTable {
  // A `PageName` serves as both key and title, while `OTHER_PAGES` keeps the two apart: ["Bill
  // History", "Bill History"] stands beside ["WbbCheckout", "Wireless Broadband Order"]. If a key
  // ever occurred in both sets, the later pair, from `OTHER_PAGES`, would win.
  const titles = [...Object.values(PageName).map((name) => [name, name]), ...Object.entries(OTHER_PAGES)];
  // The `!` is there because the types do not show that each inner list holds two strings. The
  // cast restores the known keys, which `Object.fromEntries` reduces to plain strings; nothing
  // checks it at run time.
  return Object.fromEntries(titles.map(([key, title]) => [key, describe(title!)])) as PageTable;
}

/** Such as "myQuarvel Native Bill History Pg". */
export const FriendlyName = tableOf((title) =>
  title.endsWith("Modal") ? `myQuarvel Native ${title}` : `myQuarvel Native ${title} Pg`,
);

/** Such as "/myquarvelapp/virtual/bill-history". */
export const PageUrl = tableOf(
  (title) => `/myquarvelapp/virtual/${title.toLowerCase().replaceAll(" ", "-")}`,
);

/**
 * Looks at own keys only, because a plain `FriendlyName["constructor"]` would find what objects
 * inherit instead of undefined. The match is exact: "Bill History" gives "myQuarvel Native Bill
 * History Pg", but "bill history" gives undefined, which callers have to handle.
 */
export const getFriendlyName = (page: string): string | undefined =>
  Object.hasOwn(FriendlyName, page) ? FriendlyName[page] : undefined;

/**
 * Has the same keys and the same guard as `getFriendlyName`, so for a given page either both find
 * something or neither does. "WbbCheckout" gives "/myquarvelapp/virtual/wireless-broadband-order",
 * from its title and not from its key.
 */
export const getPageUrl = (page: string): string | undefined =>
  Object.hasOwn(PageUrl, page) ? PageUrl[page] : undefined;
