import { onSessionEnd, sessionValue } from "@quarvel/core/session";
import { storage } from "@quarvel/core/storage";
import { TimeInMs } from "@quarvel/core/utils/pure";

// What stands between a customer and a second charge. It outlives the payment page, but not the session.

/** One payment is under way at a time, and meanwhile no payment page opens. */
export const isPaying = sessionValue(() => false);

/** Figures that were asked for before this last grew may be out of date. */
export const paymentsBegun = sessionValue(() => 0);

/** By account, the amount of a payment that was sent and neither accepted nor refused. */
export const unconfirmedAmounts = sessionValue<Record<string, string | undefined>>(() => ({}));

export function setUnconfirmedAmount(accountNumber: string, amount: string | undefined): void {
  unconfirmedAmounts.value = { ...unconfirmedAmounts.value, [accountNumber]: amount };
  keepForNextStart(accountNumber, amount);
}

interface SentPayment {
  amount: string;
  sentAt: number;
}

const KEPT = "paymentsUnderWay";

/** After that the history has told what became of them. */
const KEPT_MS = 3 * TimeInMs.DAY;

/** By account. Whoever closes an app that hangs must not be offered the same payment when they open it again. */
const sentPayments = sessionValue<Record<string, SentPayment | undefined>>(() => ({}));

/** For a payment that is about to be sent; `setUnconfirmedAmount` says what has become of it. */
export function keepForNextStart(accountNumber: string, amount: string | undefined): void {
  const sent = amount === undefined ? undefined : { amount, sentAt: Date.now() };
  sentPayments.value = { ...sentPayments.value, [accountNumber]: sent };
  void storage.set(KEPT, sentPayments.value);
}

onSessionEnd(() => void storage.remove(KEPT));

void storage.get<Record<string, SentPayment>>(KEPT).then((kept = {}) => {
  const recent = Object.entries(kept).filter(([, { sentAt }]) => Date.now() - sentAt < KEPT_MS);
  sentPayments.value = Object.fromEntries(recent);
  unconfirmedAmounts.value = Object.fromEntries(recent.map(([account, { amount }]) => [account, amount]));
});
