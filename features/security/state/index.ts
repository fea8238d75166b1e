export { readTermsAndConditionsAccepted, setTermsAndConditionsAccepted } from "./acceptTerms";
export {
  type MsdbDevice,
  msdbDeviceDetailsReducer,
  selectCurrentMsdbDevice,
  selectMsdbDeviceDetails,
  selectMsdbDevices,
  setCurrentDeviceDetails,
  setCurrentRingmoatSettingsCtns,
  setDevices,
  setHasTermsAndConditionsAccepted,
  setHasVisitedSpamBlockSettings,
  setMsdbDevicesToggles,
} from "./deviceDetails";
export { getMsdbModalData, loadMsdbData, type MsdbModalData } from "./getMsdbModalData";
export type { MsdbLabels, RedesignLabels, RingmoatSettingsContent } from "./labels";
export { MsdbStorage } from "./MsdbStorage";
export { isMsdbOverhaulEnabled } from "./overhaul";
export {
  manageSecurityRingmoatSettingsModal,
  msdbModel,
  msdbPlanInformationModal,
  safeguardModel,
} from "./pageModels";
export { getInputRange, getOutputRange, getSelectedAction, getSelectedIndex } from "./selection";
export { sendFormResponse } from "./sendFormResponse";
export { noteSpamSettingsVisited, readSpamSettingsVisited } from "./spamSettingsVisited";
export {
  type MsdbData,
  selectMsdbLabels,
  selectMsdbRedesignLabels,
  selectMsdbSettingsContent,
  selectSecurityDashboardIndex,
  selectSecurityDashboardOverview,
  setMsdbData,
} from "./state";
