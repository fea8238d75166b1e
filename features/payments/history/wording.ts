/*
 * Turns one payment activity into what the payment history shows: an icon, a status text, a method
 * name, a day and an amount. formatButtonData gathers these for a row of the list, while
 * getPaymentMethodText words the method for the details, and both get its name from methodName.
 * The icon and the status text each test isMoneyBack ahead of the status itself, so the two agree
 * about a refund. Callers pass in the label function that labelsOf builds.
 */
import { labelsOver } from "@quarvel/core/i18n";
import { formatMoney, Tempo, toCents } from "@quarvel/core/utils/pure";
import { formatDay } from "@quarvel/features/payments/dates";
import {
  NOT_PAID,
  type PaymentActivity,
  type PaymentHistoryLabels,
  PaymentHistoryMethod,
  paymentMethods,
  ServiceIcons,
  statusWord,
} from "@quarvel/features/payments/model";
import { text } from "./texts";
import { en } from "./texts.en";

export const labelsOf = (labels: PaymentHistoryLabels | undefined) =>
  labelsOver(text, "paymentHistory", labels);

export type Label = ReturnType<typeof labelsOf>;

const { ACH, CREDITCARD, DEBITCARD, GIFTCARD, PINDEBITCARD } = PaymentHistoryMethod;
/**
 * Typed as plain strings so that includes can be asked about a paymentMethod of any value.
 */
const CARDS: string[] = [CREDITCARD, DEBITCARD, GIFTCARD, PINDEBITCARD];

/**
 * Object.hasOwn leaves out inherited names, so a key such as "toString" doesn't pass for an entry;
 * a true result also narrows the key for the lookup that follows.
 */
const isKeyOf = <Table extends object>(table: Table, key: string): key is keyof Table & string =>
  Object.hasOwn(table, key);

/** One on its way isn't received yet, whatever its status says. */
const isMoneyBack = ({ paymentAmount, paymentStatus }: PaymentActivity) =>
  (toCents(paymentAmount) ?? 0) < 0 && !NOT_PAID.includes(statusWord(paymentStatus));

export function paymentStatusIcon(payment: PaymentActivity): ServiceIcons {
  const { paymentStatus, autopay } = payment;
  // This has to come first: a POSTED autopay payment with a negative amount gets INFO, not
  // AUTO_PAY. A negative amount whose status is in NOT_PAID falls through to the exclamation mark.
  if (isMoneyBack(payment)) return ServiceIcons.INFO;
  const status = statusWord(paymentStatus);
  if (NOT_PAID.includes(status) || status === "ERROR") return ServiceIcons.EXCLAMATION_CIRCLE;
  return status === "POSTED" && autopay ? ServiceIcons.AUTO_PAY : ServiceIcons.CHECK_CIRCLE;
}

export function statusText(payment: PaymentActivity, label: Label): string {
  const { paymentStatus, autopay } = payment;
  const status = statusWord(paymentStatus);
  if (isMoneyBack(payment)) return label("statuses.REFUND");
  if (status === "POSTED" && autopay) return label("autopayStatus");
  // The English table serves as the list of known statuses for every language. A status it lacks
  // is worded as OTHER, so a new one from the server still gets a text.
  return label(`statuses.${isKeyOf(en.paymentHistory.statuses, status) ? status : "OTHER"}`);
}

function methodName({ paymentMethod, paymentDetailMethodType }: PaymentActivity, label: Label): string {
  // With || an empty detail type falls back to paymentMethod too, which ?? would not do.
  const key: string = paymentDetailMethodType || paymentMethod;
  if (isKeyOf(en.paymentHistory.methods, key)) return label(`methods.${key}`);
  // Card networks have one name in every language.
  return isKeyOf(paymentMethods, key) ? paymentMethods[key] : label("methods.OTHER");
}

/** How the details name the method. */
export function getPaymentMethodText(payment: PaymentActivity, label: Label): string {
  const { paymentMethod, paymentDetailMethodType: detail, paymentDetailMethodLastFour: lastFour } = payment;
  if (lastFour && CARDS.includes(paymentMethod)) return `•••• •••• •••• ${lastFour}`;
  // An ACH payment from CHECKING that ends in 6789 reads as the method's name followed by "••••
  // 6789". Without the last four digits the name stands alone.
  const isBankAccount = paymentMethod === ACH && (detail === "CHECKING" || detail === "SAVINGS");
  const name = methodName(payment, label);
  return lastFour && isBankAccount ? `${name} •••• ${lastFour}` : name;
}

export function dayText({ paymentDate }: PaymentActivity, format?: string): string {
  const day = Tempo.serverDay(paymentDate);
  return day ? formatDay(day, format) : "";
}

/** What a row of the list says. */
export function formatButtonData(payment: PaymentActivity, label: Label) {
  const name = methodName(payment, label);
  const lastFour = payment.paymentDetailMethodLastFour;
  return {
    date: dayText(payment),
    dollarAmount: formatMoney(payment.paymentAmount),
    paymentMethod: lastFour
      ? label("paymentHistoryCardEndingIn")
          .replace("[[creditCardType]]", name)
          .replace("[[lastFourDigitsOfCreditCard]]", lastFour)
      : name,
    status: paymentStatusIcon(payment),
    statusText: statusText(payment, label),
  };
}
