import { sessionValue } from "@quarvel/core/session";

// What stands between a customer and a second charge. It outlives the payment page, but not the session.

/** One payment is under way at a time, and meanwhile no payment page opens. */
export const isPaying = sessionValue(() => false);

/** Figures that were asked for before this last grew may be out of date. */
export const paymentsBegun = sessionValue(() => 0);

/** By account, the amount of a payment that was sent and neither accepted nor refused. */
export const unconfirmedAmounts = sessionValue<Record<string, string | undefined>>(() => ({}));

export function setUnconfirmedAmount(accountNumber: string, amount: string | undefined): void {
  unconfirmedAmounts.value = { ...unconfirmedAmounts.value, [accountNumber]: amount };
}
