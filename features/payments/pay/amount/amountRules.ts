import { centsToDecimal, formatMoney, toCents } from "@quarvel/core/utils/pure";
import {
  type BillingService,
  type OneClickPaymentData,
  owedCents,
  scheduledPaymentOf,
} from "@quarvel/features/payments/model";
import type { Label } from "../labels";
import type { PaymentPageData } from "../page/usePageData";

/** What the bill suggests is read from its newest figures. */
export type AmountChoice = { type: "total" | "pastDue" } | { type: "other"; amountDue: string };

export interface ChosenAmount {
  type: AmountChoice["type"];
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

/** What an account owes in cents, and how much of that is late. `pendingCents` is what a scheduled payment takes off. */
export function standingAfter(service: BillingService, pendingCents: number) {
  const pastDueCents = toCents(service.accountBalanceSummaryDetails?.amountPastDue) ?? 0;
  return {
    balanceCents: (owedCents(service.amount) ?? 0) - pendingCents,
    pastDueCents: Math.max(0, pastDueCents - pendingCents),
  };
}

/** What nothing pays already. */
export const openNow = (service: BillingService) =>
  standingAfter(service, toCents(scheduledPaymentOf(service)?.amount?.amountDue) ?? 0);

/** In cents. What is past due is an amount of its own only while more than that is to be paid. */
export function suggestedAmounts({ amountToPay, service }: PaymentPageData) {
  const total = Math.max(0, owedCents(amountToPay) ?? 0);
  const pastDue = openNow(service).pastDueCents;
  return { total, pastDue: pastDue > 0 && pastDue < total ? pastDue : undefined };
}

export function amountOf(choice: AmountChoice, data: PaymentPageData): ChosenAmount {
  if (choice.type === "other") return choice;
  const { total, pastDue } = suggestedAmounts(data);
  return choice.type === "pastDue" && pastDue
    ? { type: "pastDue", amountDue: centsToDecimal(pastDue) }
    : { type: "total", amountDue: centsToDecimal(total) };
}

/** What the carrier asks for, as a decimal text. */
export const amountAskedIn = (data: PaymentPageData): string => amountOf({ type: "total" }, data).amountDue;

/** A typed amount stays, unless a payment made elsewhere has left less than that to pay. */
export function choiceAfter(
  choice: AmountChoice,
  before: PaymentPageData,
  now: PaymentPageData,
): AmountChoice {
  const cents = choice.type === "other" ? (toCents(choice.amountDue) ?? 0) : 0;
  // An answer that doesn't tell what is due changes nothing.
  const dueOf = ({ amountToPay }: PaymentPageData) => owedCents(amountToPay) ?? Number.NaN;
  return cents > dueOf(now) && cents <= dueOf(before) ? { type: "total" } : choice;
}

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
  { type, amountDue }: ChosenAmount,
  limits: Limits,
  label: Label,
  namesBound: boolean,
): string | undefined {
  // Who owes nothing has asked for no payment.
  if (type !== "other" && !toCents(amountDue)) return undefined;
  const problem = amountProblem(amountDue, limits);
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
