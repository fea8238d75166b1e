export { CASE_ACTIVITY_SCREEN } from "./cases";
export {
  CASE_CONFIRMATION_SCREEN,
  CASE_CREATION_SCREEN,
  type Decoration,
  type StepParams,
} from "./creation";
export type {
  CaseAccount,
  CaseConfirmation,
  CaseFlow,
  CasePayment,
  Destination,
  Facts,
  FormField,
  Step,
  StepAnalytics,
  StepMessage,
  StepOption,
  SubmissionAnswer,
  SummaryRow,
} from "./flow";
export {
  ActivityTemplate,
  CaseCreationInputFieldId,
  CaseCreationOptionsTemplate,
  CaseCreationRowId,
  CaseCreationStackScreenName,
  InlineMessageType,
  PaymentId,
  PaymentIssueType,
} from "./vocabulary";
