/** Native destinations as web pages and server data name them. Not every id is served; the rest open their URL. */
export const NATIVE_FLOW_ID = {
  accountOverview: "accountOverview",
  nativeDeviceUpgrade: "NativeUpgradeDevice",
  nativeDataUsage: "NativeDataUsage",
  wirelessPlanDetails: "wirelessPlanDetails",
  wirelessDashboard: "wirelessDashboard",
  wirelessDeviceDetails: "wirelessDeviceDetails",
  earlyUpgradeStatus: "earlyUpgradeStatus",
  moreApps: "more-apps",
  unified: "billAndPaymentUnified",
  supportTab: "supportTab",
  accountOverviewTab: "accountOverviewTab",
  oneClickPayment: "oneClickPayment",
  manageAutoPay: "manageAutoPay",
  planDetails: "planDetails",
  costDetails: "costDetails",
  benefitsHub: "BENEFITS_HUB_ROOT_MODAL",
  genericLink: "WEBVIEW",
  /** The virtual waiting room. */
  nativeQueueIt: "nativeQueueIt",
  addToCalendar: "addToCalendar",
  nativeDeviceUpgradeSelectionPage: "nativeDeviceUpgradeSelectionPage",
  suspendPayment: "suspendPayment",
  notificationSettings: "notificationSettings",
  policiesAndPermissions: "policiesAndPermissions",
  licenseAgreement: "licenseAgreement",
  locationPermission: "locationPermission",
  systemAccountLogin: "systemAccountLogin",
  systemSettings: "systemSettings",
  tryquarvel: "tryquarvel",
  personalAssistant: "personalAssistant",
  signin: "signin",
  shop: "shop",
  billBreakdownPage: "billBreakdownPage",
  agnosticPdp: "AgnosticPdp",
  managePaymentMethods: "managePaymentMethods",
  paymentHistory: "paymentHistory",
  kindrelBenefits: "kindrelBenefits",
} as const;
/**
 * The union of the values, not of the keys: "NativeUpgradeDevice" belongs to it,
 * `nativeDeviceUpgrade` does not. `as const` is what keeps the literals; without it the type would
 * widen to `string`. The check ends at compile time, so an id that arrives as data has to be
 * compared with the values before it is treated as this type.
 */
export type NATIVE_FLOW_ID = (typeof NATIVE_FLOW_ID)[keyof typeof NATIVE_FLOW_ID];

/**
 * Holds a whole URL where the ids above are bare names, so its value doesn't fit the
 * `NATIVE_FLOW_ID` type.
 */
export const NATIVE_SYSTEM_LINKS = {
  /** The phone's own account page. */
  iosLoginToAppleId: "App-prefs:APPLE_ACCOUNT",
} as const;
