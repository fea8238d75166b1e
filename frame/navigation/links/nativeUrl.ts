export const NATIVE_SCHEME = "native://";

/**
 * The app's own destinations, as server data, web pages and features name them.
 * Consumers compare a link's whole `url` with these values: parameters travel in `pageParams`.
 */
export const NativeUrl = {
  AAL: "native://addALine",
  ACCOUNT_LANDER: "native://accountLander",
  ACCOUNT_OVERVIEW: "native://accountOverview",
  ADD_ANOTHER_BACKUP_DEVICE: "native://addAnotherBackupDevice",
  AGNOSTIC_INTENT_DEVICE_SELECTION: "native://agnosticIntentDeviceSelection",
  AGNOSTIC_PDP: "native://agnosticPdp",
  APP_FEEDBACK: "native://appFeedback",
  APP_MAIN_DEVICE_SETTINGS: "native://appMainDeviceSettings",
  APP_SETTINGS: "native://appSettings",
  AUTOPAY: "native://autopay",
  BUTTON_LIST_ACTION_SHEET: "native://buttonListActionSheet",
  BYOD: "native://byod",
  CATALOG: "native://catalog",
  DEVICE_PLAN_DETAILS_PAGE: "native://devicePlanDetailsPage",
  DEVICE_PLAN_OVERVIEW_PAGE: "native://devicePlanOverviewPage",
  FIBER: "native://fiber",
  INTERNET_DASHBOARD_PAGE: "native://internetDashboardPage",
  NOTIFICATION_SETTINGS: "native://notificationSettings",
  PAYMENT: "native://payment",
  PROFILE: "native://profile",
  PUSH: "native://push",
  QR: "native://qr",
  SPEED_TEST: "native://speedTest",
  STORE_VISIT: "native://storeVisit",
  TRY_QUARVEL: "native://tryQuarvel",
  UPGRADE_DEVICE: "native://upgradeDevice",
  VOZIDI: "native://vozidi",
  WIRELESS_ADDONS: "native://wirelessAddons",
  WIRELESS_DEVICE_DETAILS_PAGE: "native://wirelessDeviceDetailsPage",
  WIRELESS_PLAN: "native://wirelessPlan",
  WIRELESS_PLAN_DETAILS_PAGE: "native://wirelessPlanDetailsPage",
  ZELVO_CHAT: "native://zelvoChat",
} as const;
export type NativeUrl = (typeof NativeUrl)[keyof typeof NativeUrl];

/** The target of a button that only closes what shows it. */
export const NATIVE_DISMISS = "native://dismiss";
