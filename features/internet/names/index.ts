// The names of the home-internet pages. This room imports nothing, so that every room and the sandbox can.

export const InternetDashboardScreens = {
  INTERNET_DASHBOARD_STACK: "InternetDashboardStack",
  INTERNET_DASHBOARD_PAGE: "InternetDashboardPage",
  INTERNET_DASHBOARD_RG_EXTENDER_DETAILS_PAGE: "InternetDashboardRgExtenderDetailsPage",
} as const;

/** The newer backup pages. The older ones are named in `InternetStackScreenName`. */
export const InternetBackupStackScreenName = {
  IB_DETAILS_PAGE: "InternetBackupOffer",
  IB_MANAGE_SETTINGS: "InternetBackupSettings",
} as const;

export const IB_ACTIVATION_PAGE = "internetBackupActivation";

/** The pages of a return that `InternetStackScreenName` does not name. */
export const ReturnEquipmentScreens = {
  GET_STARTED: "internetReturnGetStarted",
  REVIEW: "internetReturnReview",
  CANCEL_SERVICE: "internetReturnCancelService",
} as const;

export const IOT_EXCEPTIONS_LIST_SCREEN = "IotExceptionsList";

export const INTERNET_DASHBOARD_SKELETON = "internetDashboardPage";
export const RG_EXTENDER_DETAILS_SKELETON = "rg-extender-details-page-skeleton";

export const InternetDashboardCards = {
  INTERNET_DASHBOARD_HEADER_CARD: "INTERNET_DASHBOARD_HEADER_CARD",
  INTERNET_DASHBOARD_USAGE_SPEED_CARD: "INTERNET_DASHBOARD_USAGE_SPEED_CARD",
  INTERNET_DASHBOARD_HARDWARE_CARD: "INTERNET_DASHBOARD_HARDWARE_CARD",
  INTERNET_DASHBOARD_CONNECTED_DEVICES_CARD: "INTERNET_DASHBOARD_CONNECTED_DEVICES_CARD",
  INTERNET_BACKUP_ACTIVATION_CARD: "INTERNET_BACKUP_ACTIVATION_CARD",
  INTERNET_PLAN_SECTION: "INTERNET_PLAN_SECTION",
  RG_EXTENDER_DETAILS_HEADER_CARD: "RG_EXTENDER_DETAILS_HEADER_CARD",
  RG_EXTENDER_DEVICE_INFO_CARD: "RG_EXTENDER_DEVICE_INFO_CARD",
} as const;

/** A band of the dashboard reaches this far up, under the curved edge of the one before. */
export const ribbonMarginOffset = -64;

/** Which home a page is about. Without it, the chosen one. */
export type HomeParams = { accountNumber?: string } | undefined;

export type InternetDashboardParams =
  { planName?: string; accountNumber?: string; address?: string } | undefined;

export type RgExtenderDetailsParams =
  { deviceId?: string; deviceType?: string; deviceName?: string; accountNumber?: string } | undefined;

export type InternetBackupParams = { ibHeaderTitle?: string; accountNumber?: string } | undefined;

export const SuspensionStackScreens = {
  SUSPENSION_FLOW_STACK: "SuspensionFlowStack",
  /** Not a screen: the page key by which the content system names the flow. */
  SUSPENSION_AEM_ENTRY: "SuspendService",
  SUSPENSION_REASON_CODE_PAGE: "SuspensionReasonCodePage",
  SELF_SERVICE_SUSPENSION_PAGE: "SelfServiceSuspensionPage",
  NON_SELF_SERVICE_SUSPENSION_PAGE: "NonSelfServiceSuspensionPage",
  OVER_DUE_PAYMENT_PAGE: "OverDuePaymentPage",
  CALL_US_ERROR_PAGE: "CallUsErrorPage",
  SELF_SERVICE_SUSPENSION_NATIVE_PAGE: "SelfServiceSuspensionNativePage",
  SELF_SERVICE_SUSPENSION_NATIVE_SUBMIT_PAGE: "SelfServiceSuspensionNativeSubmitPage",
  SELF_SERVICE_SUSPENSION_NATIVE_CONFIRMATION_PAGE: "SelfServiceSuspensionNativeConfirmationPage",
} as const;
