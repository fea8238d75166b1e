// What the screens alone know: apart from the names, which are loaded at the start.

export const ActivityTemplate = {
  INFO_NEEDED: "INFO_NEEDED",
  AGENT_RESPONSE: "AGENT_RESPONSE",
  CUSTOMER_RESPONSE: "CUSTOMER_RESPONSE",
} as const;

/** The back end names these in its destinations. */
export const CaseCreationStackScreenName = {
  STEP_OPTIONS: "caseStepOptions",
  STEP_FORM_ENTRY: "caseStepForm",
  STEP_FORM_ENTRY_DECORATIVE: "caseStepFormDecorative",
  STEP_DISCLAIMER: "caseStepDisclaimer",
  CASE_SUMMARY: "caseSummary",
} as const;
/**
 * The union of the values, such as "caseSummary", not of the keys. creation.ts builds Screens from
 * it, so a screen added above gets its StepParams without a further entry.
 */
export type CaseCreationStackScreenName =
  (typeof CaseCreationStackScreenName)[keyof typeof CaseCreationStackScreenName];

/**
 * StepOption types its templateID by the keys, so each key must stay equal to its value.
 */
export const CaseCreationOptionsTemplate = {
  Option_Centered: "Option_Centered",
  Option_Complex: "Option_Complex",
} as const;

export const InlineMessageType = {
  internal: "internal",
  external: "external",
  external_handoff: "external_handoff",
} as const;

/**
 * Answers are looked up under these ids. Some values recur in CaseCreationRowId, "bankName" and
 * "targetAccountNumber", and must change together with them, or the summary no longer finds those
 * answers.
 */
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

/**
 * Both are ids of summary rows that paymentContent treats apart: the first joins the method's name
 * and digits, the second prefers a typed refund account.
 */
export const PaymentId = { PAYMENT_AFFECTED: "paymentAffected", REFUND_METHOD: "refundMethod" } as const;

export const PaymentIssueType = {
  PAYMENT_MISSING: "PAYMENT_MISSING",
  REFUND: "REFUND",
  WRONG_ACCOUNT: "WRONG_ACCOUNT",
} as const;
