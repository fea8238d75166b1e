export {
  buildPersonalAssistantFormResponseAnalytics,
  DEFAULT_SUCCESS_STATUS_CODE,
  reportOutcome,
} from "./analytics";
export { CallerDetails } from "./CallerDetails";
export { errorActionsOf } from "./errorActions";
export { failureToast, unknownError } from "./failureToast";
export type { ButtonRecord, ConfirmationLabels, ErrorAction, FormTemplate, PageAnalytics } from "./records";
export { Spinner } from "./Spinner";
export {
  type ScreenLabels,
  useGetLabelsAndAnalyticsByScreenIdQuery,
  useLazyGetLabelsAndAnalyticsByScreenIdQuery,
} from "./state";
export { DAYS_IN_HISTORY, getBeforeAndAfterTime, getElapsedTime } from "./times";
export { useFailureReport } from "./useFailureReport";
export { useLargeText } from "./useLargeText";
