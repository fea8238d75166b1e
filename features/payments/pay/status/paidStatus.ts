import type { BillingService } from "@quarvel/features/payments/model";
import { balanceCentsOf, pastDueCentsOf } from "../amount/amountRules";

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
