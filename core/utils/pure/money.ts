/** Dollars as the back end gives them: 84.5, "84.50", "$1,084.50", "-5". */
export type Dollars = number | string | null | undefined;

const AMOUNT = /^([-+]?)\$?(-?)(\d*)(?:\.(\d*))?$/;

/** Whole cents, in which amounts are added and compared; half a cent rounds away from zero. */
export function toCents(dollars: Dollars): number | undefined {
  // Read digit by digit: 1.005 × 100 is 100.49999….
  const text = typeof dollars === "number" ? dollars.toFixed(6) : (dollars ?? "").replace(/[\s,]/g, "");
  const [, sign, signAfterDollar, whole, fraction = ""] = AMOUNT.exec(text) ?? [];
  if (!whole && !fraction) return undefined;
  const cents = Math.round(Number(whole + fraction.padEnd(3, "0").slice(0, 3)) / 10);
  return cents > 0 && (sign === "-" || signAfterDollar) ? -cents : cents;
}

/** An amount to add up, however the back end writes it. */
export function toDollars(amount: Dollars): number | undefined {
  const cents = toCents(amount);
  return cents === undefined ? undefined : cents / 100;
}

/** An amount for a request or an input field: 108450 → "1084.50". */
export const centsToDecimal = (cents: number): string => (Math.round(cents) / 100).toFixed(2);

/** 108450 → "$1,084.50", -500 → "-$5.00"; the same in both languages. */
export function formatCents(cents: number): string {
  const amount = centsToDecimal(Math.abs(cents)).replace(/\B(?=(\d{3})+\.)/g, ",");
  return `${Math.round(cents) < 0 ? "-" : ""}$${amount}`;
}

/** "1084.5" → "$1,084.50". What is no amount gives an empty text, never a false "$0.00". */
export function formatMoney(dollars: Dollars): string {
  const cents = toCents(dollars);
  return cents === undefined ? "" : formatCents(cents);
}
