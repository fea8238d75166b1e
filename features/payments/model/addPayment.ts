import type { Labels } from "./labels";
import type { Terms } from "./terms";

export const AddMethodId = {
  CREDIT_OR_DEBIT_CARD: "creditOrDebitCard",
  CHECKING_SAVINGS_ACCOUNT: "checkingSavingsAccount",
  CHECKING_SAVINGS_ACCOUNT_MANUAL: "checkingSavingsAccountManual",
  ENTER_BANK_INFO: "enterBankInfo",
  SIGN_INTO_BANK: "signIntoBank",
} as const;
export type AddMethodId = (typeof AddMethodId)[keyof typeof AddMethodId];

/** How far the header's bar is filled on each step, in percent. */
export const AddPaymentFill = {
  ADD_PAYMENT_MAIN: 25,
  SELECT_LINKING_METHOD: 75,
  ADD_CREDIT_CARD: 100,
  ADD_BANK: 100,
  SCAN_COMPLETE: 100,
  PAY_WITH_BANK_ACCOUNT: 100,
} as const;

export interface FormField {
  fieldTitle?: string;
  maxLength?: number;
}

/** The fields of a form, by the name of the value that each holds. */
export type FormPage = Record<string, FormField | undefined>;

export interface FormPages {
  addCardFormPage?: FormPage;
  addBankAccountFormPage?: FormPage;
}

/** Marks the ways to add a method where they come in one list with the stored ones. */
export const ADD_OPTION_TYPE = "TP";

/** One way to add a method. */
export interface AddOption {
  type?: typeof ADD_OPTION_TYPE;
  methodId: AddMethodId;
  methodName: string;
  paymentMethodSubList?: AddOption[];
  methodAddSteps?: FormPages;
}

export type AddPaymentLabels = Labels<
  | "selectLinkingMethodTitle"
  | "selectLinkingMethodSubTitle"
  | "addPaymentButtonTitle"
  | "addPaymentFailedButtonCancelTitle"
  | "addPaymentFailedTitle"
  | "addPaymentFailedMessage",
  "paymentWasDeclined"
>;

export interface AddPaymentData extends FormPages {
  labels?: AddPaymentLabels;
  termsAndConditions?: Terms[];
  paymentMethodPageList?: AddOption[];
}
