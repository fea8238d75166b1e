export const CASE_CREATION_SCREEN = "CaseCreation";
export const CASE_CONFIRMATION_SCREEN = "CaseConfirmation";

/** The back end names these in its destinations. */
export const CaseCreationStackScreenName = {
  STEP_OPTIONS: "caseStepOptions",
  STEP_FORM_ENTRY: "caseStepForm",
  STEP_FORM_ENTRY_DECORATIVE: "caseStepFormDecorative",
  STEP_DISCLAIMER: "caseStepDisclaimer",
  CASE_SUMMARY: "caseSummary",
} as const;
export type CaseCreationStackScreenName =
  (typeof CaseCreationStackScreenName)[keyof typeof CaseCreationStackScreenName];

export const CaseCreationOptionsTemplate = {
  Option_Centered: "Option_Centered",
  Option_Complex: "Option_Complex",
} as const;

export const InlineMessageType = {
  internal: "internal",
  external: "external",
  external_handoff: "external_handoff",
} as const;

export const CaseCreationInputFieldId = {
  CREDIT_CARD_NUMBER: "creditCardNumber",
  CREDIT_CARD_CODE: "securityCode",
  BANK_NAME: "bankName",
  ROUTING_NUMBER: "routingNumber",
  BANK_ACCOUNT_NUMBER: "bankAccountNumber",
  REFUND_ACCOUNT_NUMBER: "refundBankAccountNumber",
  TARGET_ACCOUNT_NUMBER: "targetAccountNumber",
  PAYMENT_ISSUE_TYPE: "paymentIssueType",
  ISSUE_DESCRIPTION: "issueDescription",
} as const;

export const CaseCreationRowId = {
  PAYMENT_METHOD: "paymentMethod",
  BANK_INFORMATION: "bankName",
  TARGET_ACCOUNT: "targetAccount",
  TARGET_ACCOUNT_NUMBER: "targetAccountNumber",
  REPORTED_DEVICE: "reportedDevice",
} as const;

export const PaymentId = { PAYMENT_AFFECTED: "paymentAffected", REFUND_METHOD: "refundMethod" } as const;

export const PaymentIssueType = {
  PAYMENT_MISSING: "PAYMENT_MISSING",
  REFUND: "REFUND",
  WRONG_ACCOUNT: "WRONG_ACCOUNT",
} as const;

/** What a decorated form shows of the answer that led to it. */
export interface Decoration {
  title?: string;
  subtitle?: string;
  icon?: string;
}

/** Parameters show in a browser's address: nothing that was typed belongs here. */
export type StepParams =
  | {
      /** The step's key in the flow. */
      dataId?: string;
      fromReviewScreen?: boolean;
      /** The case is being sent. */
      cancelDisabled?: boolean;
    }
  | undefined;

declare module "@quarvel/frame/navigation/screens" {
  interface Screens extends Record<CaseCreationStackScreenName, StepParams> {
    CaseCreation: undefined;
    CaseConfirmation: undefined;
  }
}
