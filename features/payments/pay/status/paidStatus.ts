import { type CalendarDay, Tempo, toCents } from "@quarvel/core/utils/pure";
import { isAutoPayPaused } from "@quarvel/features/payments/dates";
import { AutoPayStatus, type BillingService } from "@quarvel/features/payments/model";
import { balanceCentsOf, pastDueCentsOf } from "../amount/amountRules";
import type { Receipt } from "../state";

/** Where an account stands after a payment. */
export const AMOUNT_PAID_STATUS = {
  UNDER_PAST_DUE: 0,
  REMAINING_BALANCE: 1,
  ACCOUNT_CREDIT: 2,
  BALANCED_ACCOUNT: 3,
} as const;
export type AmountPaidStatus = (typeof AMOUNT_PAID_STATUS)[keyof typeof AMOUNT_PAID_STATUS];

/** `pendingCents` is what a scheduled payment will take off the account as it stands. */
export function standingAfter(service: BillingService, pendingCents: number) {
  const balanceCents = balanceCentsOf(service) - pendingCents;
  const pastDueCents = Math.max(0, pastDueCentsOf(service) - pendingCents);
  return { balanceCents, pastDueCents, status: statusOf(balanceCents, pastDueCents) };
}

function statusOf(balanceCents: number, pastDueCents: number): AmountPaidStatus {
  if (pastDueCents > 0) return AMOUNT_PAID_STATUS.UNDER_PAST_DUE;
  if (balanceCents > 0) return AMOUNT_PAID_STATUS.REMAINING_BALANCE;
  return balanceCents < 0 ? AMOUNT_PAID_STATUS.ACCOUNT_CREDIT : AMOUNT_PAID_STATUS.BALANCED_ACCOUNT;
}

export type RestPayer =
  { by: "payment"; amount: string; day: CalendarDay } | { by: "autopay"; day: CalendarDay };

const AUTOPAY_COMES: (AutoPayStatus | undefined)[] = [
  AutoPayStatus.Scheduled_NoActionRequired,
  AutoPayStatus.Scheduled_UpdatePending,
];

/** What pays the rest by itself: another payment that is scheduled, or AutoPay, which never pays what is late. */
export function payerOfRest(
  { account, day, isScheduled }: Pick<Receipt, "account" | "day" | "isScheduled">,
  { scheduledPayment, autoPayDetails }: BillingService,
  restCents: number,
  isLate: boolean,
): RestPayer | undefined {
  const scheduledDay = Tempo.serverDay(scheduledPayment?.scheduledPaymentDate);
  const amount = scheduledPayment?.amount.amountDue;
  // A scheduled receipt's own payment is no longer part of the rest.
  if (!isScheduled && amount && scheduledDay && (toCents(amount) ?? 0) >= restCents) {
    return { by: "payment", amount, day: scheduledDay };
  }
  const autopayDay = Tempo.serverDay(autoPayDetails?.paymentDate);
  const isPaused = isScheduled && isAutoPayPaused(account, day);
  const comes = AUTOPAY_COMES.includes(autoPayDetails?.autoPayStatus) && !isPaused && !isLate;
  return autopayDay && comes ? { by: "autopay", day: autopayDay } : undefined;
}
