/** The ids of pages that the server describes. */
export const Pages = {
  ACCOUNT_PAGE: "accountPage",
  HOME: "home",
  DYNAMIC_HOME: "dynamicHome",
  SERVICES: "services",
  SERVICES_LANDER: "servicesLander",
  WIRELESS_PLAN_DETAILS_PAGE: "wirelessPlanDetailsPage",
  WIRELESS_PLAN_CONFiGURATION_PAGE: "wirelessPlanConfiguration",
  WIRELESS_DEVICE_DETAILS_PAGE: "wirelessDeviceDetailsPage",
  AAL_PDP_PAGE: "aalNativePDPPage",
  BYOD_PDP_PAGE: "byodnativepdppage",
  DEVICES_WIFI_ETHERNET: "devicesWifiEthernet",
  DEVICES_CEULLAR: "devicesCellular",
  DEVICES_PROFILES: "devicesProfiles",
  NATIVE_UPGRADE_PDP: "nativeUpgradePdp",
  AGNOSTIC_PDP: "agnosticPdp",
  NETWORK_HEALTH: "networkHealth",
  IB_ACTIVATION_CONFIRMATION: "ibActivationConfirmation",
  IOT_EXCEPTIONS_LIST: "IotExceptionsList",
} as const;
/**
 * The union of the ids, not of the keys: "home" fits and "HOME" doesn't. An id can't be worked out
 * from its key, since AAL_PDP_PAGE stands for "aalNativePDPPage" and DEVICES_CEULLAR for
 * "devicesCellular".
 */
export type Pages = (typeof Pages)[keyof typeof Pages];
