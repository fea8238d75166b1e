import { isEqual } from "@quarvel/core/utils/pure";
import {
  BankAccountType,
  MethodIcon,
  PaymentMethodType,
  type PaymentProfile,
  type PaymentSelection,
} from "@quarvel/features/payments/model";
import { text } from "./texts";

/** The method of a page. It may hold a whole card number: it belongs in the page's own state, not in the store. */
export interface MethodChoice {
  displayed: PaymentProfile;
  selection: PaymentSelection;
  /** It was added a moment ago. */
  isNew?: boolean;
  /** What the card network asked the customer to allow: no other amount may be taken. */
  allowedAmount?: string;
}

const REPORTED_TYPES: Partial<Record<PaymentMethodType, string>> = {
  CARD: "Credit_Debit_Card",
  BANKACCOUNT: "Checking_Savings",
  APPLE_PAY: "ApplePay",
  MASTERCARD_CLICKTOPAY: "Click2Pay",
};

const isWallet = ({ methodType }: PaymentProfile) =>
  methodType === PaymentMethodType.APPLE_PAY || methodType === PaymentMethodType.MASTERCARD_CLICKTOPAY;

export const choiceOf = (profile: PaymentProfile): MethodChoice => ({
  displayed: profile,
  selection: { profile },
});

/** What a page begins with. Never a wallet by itself: that one the customer has to ask for. */
export function firstChoice(
  methods: PaymentProfile[] | undefined,
  preferred?: PaymentProfile,
): MethodChoice | undefined {
  const first = methods?.find((method) => !isWallet(method));
  return first && choiceOf(preferred ?? first);
}

/**
 * The chosen method as a newer list has it. Where it is gone the customer chooses again: nobody pays with another by
 * themselves. What was added for this payment needn't be listed, and a page that had none begins with the first.
 */
export function choiceAmong(
  methods: PaymentProfile[] | undefined,
  choice: MethodChoice | undefined,
  before: PaymentProfile[] | undefined,
): MethodChoice | undefined {
  if (!choice) return firstChoice(before) ? undefined : firstChoice(methods);
  // An answer may also say nothing of methods.
  if (choice.isNew || !methods) return choice;
  const listed = methods.find((method) => isSameMethod(method, choice.displayed));
  if (!listed) return undefined;
  const isUnchanged = !("profile" in choice.selection) || isEqual(choice.displayed, listed);
  return isUnchanged ? choice : choiceOf(listed);
}

/** A method that was not stored has no name, and shows by the end of its number. */
export function choiceOfNewMethod(selection: PaymentSelection): MethodChoice | undefined {
  const unnamed = { methodName: "", methodSubLabel: "" };
  const shownAs = (displayed: PaymentProfile) => ({ displayed, selection, isNew: true });
  if ("profile" in selection) return shownAs(selection.profile);
  if ("creditOrDebitCard" in selection) {
    return shownAs({
      ...unnamed,
      methodType: PaymentMethodType.CARD,
      methodIcon: MethodIcon.GENERIC_CARD,
      shortCardNumber: selection.creditOrDebitCard.cardNumber.slice(-4),
    });
  }
  if (!("bankAccount" in selection)) return undefined;
  return shownAs({
    ...unnamed,
    methodType: PaymentMethodType.BANKACCOUNT,
    methodIcon: MethodIcon.BANK_ACCOUNT,
    shortCardNumber: selection.bankAccount.bankAccountNumber.slice(-4),
    typeAdbReport: selection.bankAccount.accountType,
  });
}

/** Two stored methods can have one name, and not every page is told their ids. */
export const isSameMethod = (one: PaymentProfile, other: PaymentProfile | undefined): boolean =>
  one.paymentMethodId && other?.paymentMethodId
    ? one.paymentMethodId === other.paymentMethodId
    : other !== undefined && marksOf(one) === marksOf(other);

/**
 * What tells a method from others without its id: of a wallet there is one, cards can be renamed, and a renewed card
 * keeps the number of the expired one.
 */
export const marksOf = (method: PaymentProfile): string => {
  const { methodType, methodIcon, shortCardNumber, methodName, expired } = method;
  return [methodType, methodIcon, !isWallet(method) && (shortCardNumber || methodName), !!expired].join();
};

export function formatPaymentMethod(method: PaymentProfile): string {
  if (method.methodName) return method.methodName;
  if (method.methodType === PaymentMethodType.LPM) return "";
  const masked = `•••• ${method.shortCardNumber ?? ""}`;
  if (method.methodType !== PaymentMethodType.BANKACCOUNT) return masked;
  const isSavings = method.typeAdbReport === BankAccountType.SAVINGS;
  return `${text(isSavings ? "methodChoice.Savings" : "methodChoice.Checking")} ${masked}`;
}

/** The name that analytics knows a method by. */
export function getAdbReportingMethodType(selection: PaymentSelection | undefined): string {
  if (selection && "profile" in selection && selection.profile.typeAdbReport) {
    return selection.profile.typeAdbReport;
  }
  return (selection && REPORTED_TYPES[typeOf(selection)]) ?? "Other";
}

function typeOf(selection: PaymentSelection): PaymentMethodType {
  if ("profile" in selection) return selection.profile.methodType;
  if ("creditOrDebitCard" in selection) return PaymentMethodType.CARD;
  if ("bankAccount" in selection) return PaymentMethodType.BANKACCOUNT;
  return "applepay" in selection ? PaymentMethodType.APPLE_PAY : PaymentMethodType.MASTERCARD_CLICKTOPAY;
}
