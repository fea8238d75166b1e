export type {
  CaseActivity,
  CaseFeedbackLabels,
  CaseListAnswer,
  CasePageLabels,
  SupportCase,
} from "./caseList";
export { ErrorType } from "./errorType";
export {
  selectAdvancedProfilesLabels,
  selectCommonDataLabels,
  selectCSILabels,
  selectDataUsageLabels,
  selectManageWifiLabelsData,
  selectMyDevicesLabels,
  selectNetworkDataUsageLabels,
  selectNetworkHealthLabels,
  selectProfilesLabels,
  selectSpeedTestHistoryLabels,
  selectSupportGatewayRebootLabelsData,
  selectSupportInternetLabelsData,
  selectSupportSpeedTestLabelsData,
  selectWirelessDeviceAssociation,
  selectWirelessRefreshLabels,
} from "./labelSelectors";
export { fetchSuppportLabelsData } from "./labelsService";
export { isNewToWireless, isWirelessAccount, ownInternetAccounts, ownWirelessAccounts } from "./ownAccounts";
export {
  clearSupportData,
  selectedInternetAccount,
  selectedWirelessAccount,
  selectInternetAccount,
  selectStatusByBan,
  selectStatusBySerialNo,
  selectSupportCaseList,
  selectSupportCaseListError,
  selectSupportLabelsData,
  selectSupportLabelsError,
  selectWirelessAccount,
  setCurrentBillingService,
  setRebootingByBan,
  setRebootingBySerialNo,
  setStatusByBan,
  setStatusBySerialNo,
  setSupportCaseList,
  setSupportCaseListError,
  setSupportLabelsData,
  setSupportLabelsError,
  setSupportLanderResponseStatus,
} from "./state";
export type { SupportLabels } from "./supportLabels";
