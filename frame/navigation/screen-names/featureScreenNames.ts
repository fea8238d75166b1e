/**
 * Gives feature screens their route names and purchases their kinds, as constant objects whose
 * values keep their literal types. The key is what code refers to and the value is what gets used
 * at run time, so the two can differ freely, but changing a value renames the route for whoever
 * holds the old string.
 */
export const WirelessDevicePlanDetailsScreens = {
  WIRELESS_PLAN_DETAILS_STACK: "wirelessPlanDetailsStack",
  WIRELESS_PLAN_DETAILS_PAGE: "wirelessPlanDetailsPage",
  WIRELESS_DEVICE_DETAILS_PAGE: "wirelessDeviceDetailsPage",
  DEVICE_DETAILS_INFO_PAGE: "DeviceDetailsInfoPage",
} as const;

/** Home-network screens. The names are also the keys of their analytics pages. */
export const InternetStackScreenName = {
  MY_DEVICES: "internetMyDevices",
  DEVICE_DETAILS: "internetDeviceDetails",
  MANAGE_WIFI: "internetManageWifi",
  EDIT_WIFI: "internetEditWifi",
  CREATE_EDIT_PROFILE_SCREEN: "internetCreateEditProfile",
  WIRELESS_DEVICE_ASSOCIATION_MODAL: "internetWirelessDeviceAssociation",
  SIMPLE_RETURN_EQUIPMENT_MODAL: "internetSimpleReturnEquipment",
  RETURN_CONFIRMATION_MODAL: "internetReturnConfirmation",
  RETURN_EQUIPMENT_CANCEL_SERVICE_CONFIRMATION: "internetReturnCancelServiceConfirmation",
  IB_MANAGE_SETTINGS: "internetBackupManageSettings",
  IB_DETAILS_PAGE: "internetBackupDetails",
  IB_ACTIVATION_CONFIRMATION: "internetBackupActivationConfirmation",
} as const;

/**
 * The values follow no single pattern: DEVICES_MAIN is "DevicesLander", without the prefix of its
 * neighbours, so a name can't be derived from its key.
 */
export const SupportStackScreenName = {
  INTERNET_MULTI_BAN: "supportInternetAccounts",
  DEVICES_MAIN: "DevicesLander",
  CASE_LIST_SCREEN: "supportCaseList",
  CASE_DETAILS_SCREEN: "supportCaseDetails",
  TROUBLE_SHOOT: "supportTroubleshoot",
  TECH_APPT_DETAILS: "supportAppointmentDetails",
  TECH_APPT_RESCHEDULE: "supportAppointmentReschedule",
  PROFILE_DETAILS: "supportProfileDetails",
  BDR_DETAILS: "supportBuriedWireDetails",
} as const;

/** The kind of a purchase, as the back end's pages expect it. */
export const FlowType = {
  AAL: "AL",
  NEW: "NEW",
  UPSELL: "UP",
} as const;
/**
 * Shares its name with the object but stands for its values: "AL", "NEW" or "UP". The key "AAL" is
 * not assignable to it.
 */
export type FlowType = (typeof FlowType)[keyof typeof FlowType];
