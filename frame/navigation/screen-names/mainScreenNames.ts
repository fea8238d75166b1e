export const MainStackScreenName = {
  /** The main page with the bottom tabs. */
  MAIN_PAGE: "MainPage",
  HOME_PAGE: "HomePage",
  MORE: "More",
  ACCOUNT: "Account",
} as const;

/** Screens that every tab's stack carries. */
export const SharedTabsScreensStackScreenName = {
  SCREEN_PDF_WEB_VIEW: "WebViewPdfPreview",
  MSDB_MODAL: "msdbModal",
  TRYQUARVEL_DASHBOARD: "TryQuarvelDashboard",
  // Cards and stored links carry this spelling.
  POLICIES_AND_PERMISSIONS: "PolciesAndPermissions",
} as const;

/** Screens of the home tab's stack. */
export const AccountOverviewRoute = {
  MainFeed: "MainFeed",
  SOFT_UPGRADE: "softUpgrade",
  DEVICE_UPGRADE: "deviceUpgrade",
  DEVICE_CONFIG: "ChooseNewDevice",
  InternetHub: "internetHubPage",
  SHOP_MAKEOVER_INTERNET: "ShopMakeoverInternet",
} as const;
