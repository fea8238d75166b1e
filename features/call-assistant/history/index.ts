export { AllCallsHistoryList } from "./AllCallsHistoryList";
export { CallHistory } from "./CallHistory";
export type {
  CallGroup,
  CallHistoryDay,
  CallHistorySummary,
  CallRecord,
  FeedbackAnswer,
  FeedbackReport,
  ViewReportsData,
} from "./records";
export { ViewReportsButton } from "./ViewReportsButton";
