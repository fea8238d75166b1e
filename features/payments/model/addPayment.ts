import type { Labels } from "./labels";
import type { PaymentProfile, RewardOffer, RewardsInfo, TypedBankAccount, TypedCard } from "./paymentMethods";
import type { Agreement, Terms } from "./terms";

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
  | "addPaymentFailedMessage"
  | "validationTextRequired"
  | "characterLimitWarning",
  "paymentWasDeclined"
>;

export interface AddPaymentData extends FormPages {
  labels?: AddPaymentLabels;
  termsAndConditions?: Terms[];
  paymentMethodPageList?: AddOption[];
}

/** A card or bank account as the customer has given it. */
export type TypedMethod = { creditOrDebitCard: TypedCard } | { bankAccount: TypedBankAccount };

export type AddMethodRequest = TypedMethod & {
  accountNumber: string;
  flowType: number;
  /** Without it the method is only checked. */
  storePayment: boolean;
  paymentMethodName?: string;
  termsAndConditions?: Agreement;
  /** What reward points are offered for. */
  totalAmount?: string;
};

export interface AddMethodAnswer {
  /** Only a refusal here says that the method was not taken. */
  status?: string;
  /** There when the method was stored. */
  profile?: PaymentProfile & { rewardsPointsDetails?: { content?: RewardOffer } };
  rewardsInfo?: RewardsInfo;
  rewardsPointsDetails?: { content?: RewardOffer };
}

/** How the bank-link provider says that a visit has ended. */
export const TrustlyResultType = { SUCCESS: "success", CANCEL: "cancel" } as const;
export type TrustlyResultType = (typeof TrustlyResultType)[keyof typeof TrustlyResultType];

export const TrustlyStatusCode = { SUCCESS_STATUS: 0, CANCEL_STATUS: 1, ERROR_STATUS: 3 } as const;
export type TrustlyStatusCode = (typeof TrustlyStatusCode)[keyof typeof TrustlyStatusCode];

/** What the bank-link provider tells of an account. */
export interface LinkedAccount {
  bankName: string;
  bankAccount: TypedBankAccount;
}
