import type { FormResponse, LinkClick, PageLoad } from "@quarvel/core/analytics";
import type { Decoration } from "./creation";
import type { CaseCreationOptionsTemplate, InlineMessageType } from "./vocabulary";

export interface Destination {
  screen: string;
  /** The key of the step to show there. */
  paramsKey?: string;
  /** The step is not in the flow yet: it is fetched for the case's account. */
  isDynamic?: boolean;
}

export interface StepAnalytics {
  pageLoad?: { data?: PageLoad };
  linkClick?: { data?: LinkClick };
  formResponse?: { data?: FormResponse };
}

export interface CaseAccount {
  ban: string;
  type: "WIRELESS" | "BROADBAND";
}

export interface CasePayment {
  amount?: string | number;
  date?: string;
  /** The kind of its method, such as "VISA" or "CHECKING". */
  methodType?: string;
  /** The method's name. */
  paymentDetail?: string;
  /** The method's last digits. */
  methodDetail?: string;
}

/** What an answer settles about the case, beside its own value. */
export interface Facts {
  account?: CaseAccount;
  payment?: CasePayment;
  device?: { make?: string; model?: string; formattedCtn?: string };
}

export interface StepOption extends Decoration {
  /** The field that it answers. The value to submit stands in the option under this name. */
  id?: string;
  [id: string]: unknown;
  templateID?: keyof typeof CaseCreationOptionsTemplate;
  /** The band over a complex answer. */
  header?: string;
  /** Stays in sight while the list is collapsed. */
  isPinned?: boolean;
  facts?: Facts;
  destination?: Destination;
  analytics?: StepAnalytics;
}

export interface StepMessage {
  text?: string;
  /** Without it the text itself is the link. */
  linkText?: string;
  type?: keyof typeof InlineMessageType;
  webURL?: string;
  destination?: Destination;
  analytics?: StepAnalytics;
}

export interface FormField {
  id: string;
  label: string;
  hint?: string;
  maskType?: "money" | "datetime" | "credit-card" | "custom";
  isOptional?: boolean;
  /** The field is chosen in a sheet of these, the first at the start. */
  languageOptions?: { id: string; title: string }[];
}

export interface SummaryRow {
  id: string;
  title: string;
  maskType?: string;
  canBeEdited?: boolean;
  /** The row shows a field of the payment that the case concerns. */
  payment?: { key: keyof CasePayment; format?: string; subKey?: "methodDetail" };
}

type Words<Key extends string> = Partial<Record<Key, string>>;

export interface Step {
  title?: string;
  /** In percent. */
  progress?: number;
  description?: StepMessage;
  footerMessage?: StepMessage;
  contactNumberWireless?: string;
  contactNumberInternet?: string;
  analytics?: StepAnalytics;

  options?: StepOption[];
  maxOptions?: number;

  fields?: FormField[];
  /** Where a form or a disclaimer leads. A disclaimer without one ends the flow. */
  destination?: Destination;

  icon?: string;
  body?: string;

  rows?: SummaryRow[];
  /** Where each field's value stands in the submitted case, as a dotted path. */
  casePaths?: Record<string, string>;
  maxDescriptionLength?: number;

  pageLabels?: Words<
    | "seeMorePayments"
    | "seeFewerPayments"
    | "buttonLabel"
    | "descriptionLabel"
    | "uploadFileLabel"
    | "bankAccountLabel"
    | "endingLabel"
    | "toastErrorHeader"
    | "toastErrorMessage"
    | "toastErrorButton"
    | "toastErrorFinalHeader"
    | "toastErrorFinalMessage"
  >;
}

export interface CaseFlow {
  steps: Record<string, Step>;
  /** The key of the option step that the flow begins with, if it isn't the first of its steps. */
  firstStep?: string;
  /** The case's account, until an answer names one. */
  account?: CaseAccount;
  /** In kilobytes of 1000 bytes; without it a file may have any size. */
  uploadFileSize?: number;
}

export interface CaseConfirmation extends Words<"caseNumber" | "title" | "emailLabel" | "email" | "summary"> {
  rows?: ({ keyName: string } & Words<"value" | "subValue" | "otherValue" | "subLine1" | "subLine2">)[];
  analytics?: StepAnalytics;
}

export interface SubmissionAnswer {
  steps?: { caseConfirmation?: CaseConfirmation };
}
