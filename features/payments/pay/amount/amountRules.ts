import { formatMoney, toCents } from "@quarvel/core/utils/pure";
import type { BillingService, OneClickPaymentData } from "@quarvel/features/payments/model";
import type { Label } from "../labels";

export interface AmountChoice {
  type: "total" | "pastDue" | "other";
  /** A decimal text. */
  amountDue: string;
}

type Limits = Pick<OneClickPaymentData, "minAmount" | "maxAmount">;

export const MASKED_PAYMENT_AMOUNT_LENGTH = 13;

/** Typing fills an amount from the right, cent by cent: "1234" → "$12.34". */
export function formatAsCurrency(typed = ""): string {
  const digits = typed.replace(/\D/g, "").padStart(3, "0");
  return formatMoney(`${digits.slice(0, -2)}.${digits.slice(-2)}`);
}

export const balanceCentsOf = ({ amount }: BillingService): number => toCents(amount?.amountDue) ?? 0;

export const pastDueCentsOf = (service: BillingService): number =>
  toCents(service.accountBalanceSummaryDetails?.amountPastDue) ?? 0;

/** Both bounds are allowed. */
export function amountProblem(
  amount: string,
  { minAmount, maxAmount }: Limits,
): "tooHigh" | "tooLow" | undefined {
  const cents = toCents(amount) ?? 0;
  if (cents > (toCents(maxAmount?.amountDue) ?? Number.POSITIVE_INFINITY)) return "tooHigh";
  return cents < (toCents(minAmount?.amountDue) ?? 1) ? "tooLow" : undefined;
}

/** What is wrong with an amount, by the bound that it crosses or by the whole range. */
export function amountMessage(
  amount: string,
  limits: Limits,
  label: Label,
  namesBound: boolean,
): string | undefined {
  const problem = amountProblem(amount, limits);
  if (!problem) return undefined;
  const [least, most] = [
    formatMoney(limits.minAmount?.amountDue ?? "0.01"),
    formatMoney(limits.maxAmount?.amountDue),
  ];
  if (most && (!namesBound || least === most)) return label("validationTextInvalid", least, most);
  return problem === "tooHigh"
    ? label("validationTextPaymentUpperBound", most)
    : label("validationTextPaymentLowerBound", least);
}
