import { TimeInMs, toCents } from "@quarvel/core/utils/pure";
import { concerns, isKept, type SentPayment, sentPayments } from "./sentPayments";

/** What whoever offers to pay has to say first. */
export interface PaymentNotice {
  kind: SentPayment["state"];
  payments: SentPayment[];
}

interface Offer {
  /** When the offered amount was asked for: what was paid later is told. */
  since?: number;
  /** What the carrier asks for: as long as it is the same as before a payment, that is told, too. */
  amountAsked?: string;
}

/** Balances lag behind their payments by a day at most. After that a payment was sent back, or it is the next bill. */
const COUNTED_AFTER_MS = TimeInMs.DAY;

/** No balance holds a scheduled payment before its day. By then the carrier tells of it itself, or it was canceled. */
const SCHEDULE_KNOWN_AFTER_MS = 10 * TimeInMs.MINUTE;

/** Whether the carrier still asks for what it asked for before a payment. */
export const asksTheSame = (before: string | undefined, now: string | undefined): boolean =>
  Number(toCents(before)) > 0 && toCents(before) === toCents(now);

const isUncounted = ({ state, triedAt, ...payment }: SentPayment, amountAsked: string | undefined) =>
  state === "made" &&
  Date.now() - triedAt < (payment.day ? SCHEDULE_KNOWN_AFTER_MS : COUNTED_AFTER_MS) &&
  asksTheSame(payment.amountAsked, amountAsked);

const URGENCY = ["underWay", "unknown", "made"] as const;

function noticeIn(
  payments: readonly SentPayment[],
  accountNumber: string | undefined,
  { since = Number.POSITIVE_INFINITY, amountAsked }: Offer,
): PaymentNotice | undefined {
  const told = payments
    .filter(concerns(accountNumber))
    .filter(isKept)
    .filter(
      (payment) =>
        payment.state !== "made" || Number(payment.madeAt) > since || isUncounted(payment, amountAsked),
    );
  const kind = URGENCY.find((state) => told.some((payment) => payment.state === state));
  return kind && { kind, payments: told.filter(({ state }) => state === kind) };
}

/** Without an account number it tells of every account's payments. */
export const paymentNotice = (accountNumber?: string, offer: Offer = {}): PaymentNotice | undefined =>
  noticeIn(sentPayments.value, accountNumber, offer);

/** The same while drawing. */
export const usePaymentNotice = (accountNumber?: string, offer: Offer = {}): PaymentNotice | undefined =>
  noticeIn(sentPayments.useValue(), accountNumber, offer);

/** The payments that the balance may not hold yet. They keep nobody from paying, so they stand beside other notices. */
export function useUncountedPayments(
  accountNumber: string,
  amountAsked: string | undefined,
): PaymentNotice | undefined {
  const payments = sentPayments
    .useValue()
    .filter(concerns(accountNumber))
    .filter((payment) => isUncounted(payment, amountAsked));
  return payments.length > 0 ? { kind: "made", payments } : undefined;
}
