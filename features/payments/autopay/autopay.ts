import { labelsOver } from "@quarvel/core/i18n";
import { formatMoney, Tempo } from "@quarvel/core/utils/pure";
import { formatDay } from "@quarvel/features/payments/dates";
import {
  isEnrolledIn,
  type ManageAutoPayAnswer,
  type PaymentProfile,
  PromoServiceType,
} from "@quarvel/features/payments/model";
import type { ManageAutoPayData } from "@quarvel/features/payments/state";
import { loginModule } from "@quarvel/frame/login/module";
import { UserAccountType } from "@quarvel/frame/login/types";
import { text } from "./texts";

export const labelsOf = (data: ManageAutoPayAnswer) => labelsOver(text, "autopay", data.labels);

export type Label = ReturnType<typeof labelsOf>;

export function enrolledMethodOf(data: ManageAutoPayData): PaymentProfile | undefined {
  const { paymentMethods, autoPayMethodId, savedMethod } = data;
  // An answer may go on naming the method of an autopay that has ended.
  if (!isEnrolledIn(data)) return undefined;
  if (!autoPayMethodId) return savedMethod;
  return paymentMethods?.find((method) => method.paymentMethodId === autoPayMethodId);
}

/**
 * Whether an account's answer shows that autopay charges this method, or none; `undefined` says that it doesn't tell. What
 * was only typed has no id, and shows by an account's first enrolment alone.
 */
export function showsChange(
  { autoPayDetails, autoPayMethodId }: ManageAutoPayAnswer,
  wished: PaymentProfile | undefined,
  before: ManageAutoPayAnswer | undefined,
): boolean | undefined {
  const isEnrolled = autoPayDetails?.enrolled ?? (autoPayMethodId ? true : undefined);
  if (isEnrolled === undefined) return undefined;
  if (!isEnrolled || !wished) return isEnrolled === Boolean(wished);
  if (wished.paymentMethodId && autoPayMethodId) return wished.paymentMethodId === autoPayMethodId;
  return before && !isEnrolledIn(before) ? true : undefined;
}

/** The payment that is charged although AutoPay has paid the bill by then. It never pays one that is late already. */
export function paymentAfterAutopay({ scheduledPayment, currentBill }: ManageAutoPayAnswer) {
  const { amount, scheduledPaymentDate } = scheduledPayment ?? {};
  const day = Tempo.serverDay(scheduledPaymentDate);
  const dueDay = Tempo.serverDay(currentBill?.billDueDate);
  if (!amount || !day || !dueDay || dueDay < Tempo.today() || day <= dueDay) return undefined;
  return { amount: formatMoney(amount.amountDue), date: formatDay(day) };
}

export function shortDay(serverDate: string | undefined): string | undefined {
  const day = serverDate && Tempo.serverDay(serverDate);
  return day && formatDay(day);
}

const PROMO_SERVICE_TYPES: Record<string, PromoServiceType | undefined> = {
  [UserAccountType.WIRELESS]: PromoServiceType.WIRELESS,
  [UserAccountType.WIRELINE]: PromoServiceType.BROADBAND,
  [UserAccountType.OSTREL]: PromoServiceType.BROADBAND,
  [UserAccountType.WBB]: PromoServiceType.DRAVIEL,
};

export function getPromoServiceType(ban: string): PromoServiceType | undefined {
  const account = loginModule.getAccountInfo()?.accounts?.find((each) => each.ban === ban);
  return PROMO_SERVICE_TYPES[account?.type ?? ""];
}
