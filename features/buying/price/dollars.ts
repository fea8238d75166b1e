import { type Dollars, toCents } from "@quarvel/core/utils/pure";

/** An amount to add up, however the back end writes it. */
export function toDollars(amount: Dollars): number | undefined {
  const cents = toCents(amount);
  return cents === undefined ? undefined : cents / 100;
}
