/*
 * Judges an account after a payment: which status its standing amounts to, and whether something
 * already arranged will pay the rest. The functions keep no state. The status screen's message
 * tries `otherPaymentOf`, then `autopayDayOfRest`, and falls back on `statusOf`.
 */
import { type CalendarDay, Tempo, toCents } from "@quarvel/core/utils/pure";
import { isAutoPayPaused } from "@quarvel/features/payments/dates";
import { AutoPayStatus, type BillingService, scheduledPaymentOf } from "@quarvel/features/payments/model";
import type { standingAfter } from "../amount/amountRules";
import type { Receipt } from "../state";

/** Where an account stands after a payment. */
export const AMOUNT_PAID_STATUS = {
  UNDER_PAST_DUE: 0,
  REMAINING_BALANCE: 1,
  ACCOUNT_CREDIT: 2,
  BALANCED_ACCOUNT: 3,
} as const;
export type AmountPaidStatus = (typeof AMOUNT_PAID_STATUS)[keyof typeof AMOUNT_PAID_STATUS];

/**
 * Late money is checked first and wins over any balance. A balance of 5000 with 2000 past due is
 * UNDER_PAST_DUE, 5000 with none late is REMAINING_BALANCE, and -500 is ACCOUNT_CREDIT.
 */
export function statusOf({ balanceCents, pastDueCents }: ReturnType<typeof standingAfter>): AmountPaidStatus {
  if (pastDueCents > 0) return AMOUNT_PAID_STATUS.UNDER_PAST_DUE;
  if (balanceCents > 0) return AMOUNT_PAID_STATUS.REMAINING_BALANCE;
  return balanceCents < 0 ? AMOUNT_PAID_STATUS.ACCOUNT_CREDIT : AMOUNT_PAID_STATUS.BALANCED_ACCOUNT;
}

export interface OtherPayment {
  amount: string;
  cents: number;
  day: CalendarDay;
}

/** A payment that is scheduled beside the one just made. */
export function otherPaymentOf(service: BillingService): OtherPayment | undefined {
  const scheduledPayment = scheduledPaymentOf(service);
  const day = Tempo.serverDay(scheduledPayment?.scheduledPaymentDate);
  const amount = scheduledPayment?.amount?.amountDue;
  // Without both a day and an amount there is no other payment. An amount that can't be read as
  // cents counts as 0, so it never covers a rest.
  return day && amount ? { amount, cents: toCents(amount) ?? 0, day } : undefined;
}

/** It will pay the open bill. */
export const AUTOPAY_COMES: (AutoPayStatus | undefined)[] = [
  AutoPayStatus.Scheduled_NoActionRequired,
  AutoPayStatus.Scheduled_UpdatePending,
];

/** The day on which AutoPay pays the rest. It never pays what is late. */
export function autopayDayOfRest(
  { account, day, isScheduled }: Pick<Receipt, "account" | "day" | "isScheduled">,
  { autoPayDetails }: BillingService,
  isLate: boolean,
): CalendarDay | undefined {
  // Only a scheduled payment can pause AutoPay here, judged by the account as the receipt holds
  // it. Without AutoPay details the status is undefined, which isn't in the list, so no day comes
  // back.
  const isPaused = isScheduled && isAutoPayPaused(account, day);
  const comes = AUTOPAY_COMES.includes(autoPayDetails?.autoPayStatus) && !isPaused && !isLate;
  return comes ? Tempo.serverDay(autoPayDetails?.paymentDate) : undefined;
}
