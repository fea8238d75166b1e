export {
  createFailFormResponse,
  createSuccessFormResponse,
  failFormResponse,
  SpeedTestErrorCodes,
  sendOutcome,
  speedTestClick,
  successFormResponse,
  useSpeedTestPageLoad,
} from "./analytics";
export type { EngineResult } from "./engineResult";
export { type SpeedTestLabels, selectSpeedTestHistoryLabels } from "./labels";
export {
  getSpeedTestMetaData,
  refreshSpeedTestMetaData,
  refreshSpeedTests,
  selectFullSpeedTestData,
  selectLastRunSpeedTestType,
  selectQuickSpeedTestData,
  setFullSpeedTestData,
  setQuickSpeedTestData,
  useInternetSpeedTestCardAndHistoryQuery,
  useSpeedTestMetaDataQuery,
  useWlsSpeedTestCardAndHistoryQuery,
} from "./state";
export { useTestedBan } from "./useTestedBan";
