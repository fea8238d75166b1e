import type { Amount } from "@quarvel/features/payments/model";

// How the billing system writes money and days.

export const decimalOf = (cents: number): string => (cents / 100).toFixed(2);

/** A credit has no sign but a mark. */
export const amountOf = (cents: number): Amount => ({
  amountDue: decimalOf(Math.abs(cents)),
  currency: "$",
  ...(cents < 0 && { paymentType: "CR" }),
});

/** Not a number for what is no amount. */
export const centsOf = (decimal: unknown): number =>
  /^\d+(\.\d{1,2})?$/.test(String(decimal)) ? Math.round(Number(decimal) * 100) : Number.NaN;

export const utcMidnight = (day: string): string => `${day}T00:00:00Z`;
