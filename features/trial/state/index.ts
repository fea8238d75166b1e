export { navigateToTryQuarvelEntryPoint } from "./entryPoint";
export { useEsimSupport } from "./esimSupport";
export { isTryQuarvelV2Enabled } from "./generation";
export {
  getTrialPeriodStatus,
  latestTrialActivationData,
  type PublishedTrial,
  readStoredTrial,
  resetTrialActivationData,
  resetTrialLocalData,
  setTrialActivationData,
  trialActivationData$,
  useHasTrialActivated,
  useTrialActivationData,
} from "./publishedTrial";
export { calculateTrialPeriodStatus, daysLeftOf, TrialPeriodStatus, trialLengthInDays } from "./trialPeriod";
export {
  getTrialActivationData,
  getTrialData,
  getTrialStatus,
  storeTrialActivationData,
  type TrialActivationData,
  TrialStatus,
} from "./trialStorage";
