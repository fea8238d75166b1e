export { ActivityTemplate, CASE_ACTIVITY_SCREEN } from "./cases";
export {
  CASE_CONFIRMATION_SCREEN,
  CASE_CREATION_SCREEN,
  CaseCreationInputFieldId,
  CaseCreationOptionsTemplate,
  CaseCreationRowId,
  CaseCreationStackScreenName,
  type Decoration,
  InlineMessageType,
  PaymentId,
  PaymentIssueType,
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
