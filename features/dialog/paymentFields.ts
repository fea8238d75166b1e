import { toCents } from "@quarvel/core/utils/pure";

export type CardBrand = "visa" | "mastercard" | "amex" | "discover" | "diners" | "unknown";

const BRANDS: [CardBrand, RegExp][] = [
  ["visa", /^4/],
  ["mastercard", /^(5[1-5]|222[1-9]|22[3-9]|2[3-6]|27[01]|2720)/],
  ["amex", /^3[47]/],
  ["discover", /^(6011|622(12[6-9]|1[3-9]\d|[2-8]\d\d|9[01]\d|92[0-5])|64[4-9]|65)/],
  ["diners", /^(30[0-5]|3[68])/],
];

/** The brand that a card number's first digits tell. */
export function handleCardIdentifier(cardNumber?: string | null): CardBrand {
  return BRANDS.find(([, start]) => start.test(cardNumber ?? ""))?.[0] ?? "unknown";
}

/**
 * An amount without the marks that part thousands. A comma before fewer than three digits is the point where the
 * device writes "1,5", whose keypad may have no other. Elsewhere it stays: a third digit may follow, and without one
 * the amount is refused, since 12,50 must not pay $1250.
 */
export function withDecimalPoint(typed: string): string {
  const ungrouped = typed.replace(/,(?=\d{3})|\.(?=\d{3},)/g, "");
  return (1.5).toLocaleString().includes(",") ? ungrouped.replace(",", ".") : ungrouped;
}

type Amount = string | number | null | undefined;

/** Not a number for anything but a plain decimal: "1.2.3" must not pass as 1.2. */
function decimalOf(amount: Amount): number {
  const written = String(amount ?? "").trim();
  return /^-?(\d+\.?\d*|\.\d+)$/.test(written) ? Number(written) : Number.NaN;
}

/** Thousands may be parted in what the service writes. */
const limitOf = (amount: Amount): number => (toCents(amount) ?? Number.NaN) / 100;

/** With `minCheck` the amount lies within both limits, and a missing limit refuses all; without it, above zero. */
export function ValidateAmount(
  value: Amount,
  type: string | undefined,
  maximum: Amount,
  minimum: Amount,
  minCheck?: boolean,
): boolean {
  const amount = decimalOf(value);
  if (minCheck) return limitOf(minimum) <= amount && amount <= limitOf(maximum);
  return type === "amount" && amount > 0;
}

/** "03/27" as "2027-03", which compares with `<`. Nothing for a text that names no month. */
export function expiryMonth(expiry: string | null | undefined): string | undefined {
  const [, month, year] = /^(0[1-9]|1[0-2])\/(\d\d)$/.exec(expiry ?? "") ?? [];
  return month && `20${year}-${month}`;
}
