import { asShortExpiry } from "@quarvel/core/utils/pure";

export type MaskOptions = {
  /** For "custom": each 9 takes a digit, everything else stands as it is. */
  mask?: string;
  /** For "money": how many decimals, what parts them from the rest, and what parts the thousands. */
  precision?: number;
  separator?: string;
  delimiter?: string;
  /** For "money": before and after the amount. */
  unit?: string;
  suffixUnit?: string;
  /** For "credit-card": cards of American Express are grouped in their own way. */
  issuer?: string;
  /** For "datetime": each letter takes a digit. */
  format?: string;
};

export type MaskKind = "custom" | "money" | "credit-card" | "datetime";

const digitsOf = (text: string) => text.replace(/\D/g, "");

/** Puts the digits into the pattern; what follows the last of them is left out, so that it can be deleted. */
function fill(pattern: string, digits: string): string {
  let filled = "";
  let used = 0;
  for (const sign of pattern) {
    if (used === digits.length) break;
    filled += sign === "9" ? digits[used++] : sign;
  }
  return filled;
}

function money(digits: string, options: MaskOptions): string {
  if (!digits) return "";
  const { precision = 2, separator = ".", delimiter = ",", unit = "$", suffixUnit = "" } = options;
  const all = digits.replace(/^0+/, "").padStart(precision + 1, "0");
  const whole = all.slice(0, all.length - precision).replace(/\B(?=(\d{3})+$)/g, () => delimiter);
  const decimals = precision > 0 ? separator + all.slice(-precision) : "";
  return unit + whole + decimals + suffixUnit;
}

/** No area code begins with 1: a number with eleven digits was copied with its country's code. */
const PHONE_MASK = /^\D*9{3}\D+9{3}\D+9{4}$/;

/** A year under way may be longer than the mask. */
const EXPIRY_MASK = "99/99";

function digitsFor(mask: string, text: string): string {
  const digits = digitsOf(text.replace(/^\s*\+1/, ""));
  return PHONE_MASK.test(mask) && digits.length > 10 ? digits.replace(/^1/, "") : digits;
}

const AMEX = "9999 999999 99999";
const OTHER_CARDS = "9999 9999 9999 9999";

/** What is typed, in the form that the mask gives it. Amounts grow from the right: 1, 0, 5 is $1.05. */
export function applyMask(kind: MaskKind | (string & {}), text: string, options: MaskOptions = {}): string {
  const digits = digitsOf(text);
  switch (kind) {
    case "money":
      return money(digits, options);
    case "credit-card":
      return fill(options.issuer === "amex" ? AMEX : OTHER_CARDS, digits);
    case "datetime":
      return fill((options.format ?? "MM/DD/YYYY").replace(/[a-z]/gi, "9"), digits);
    default:
      if (options.mask === EXPIRY_MASK) return asShortExpiry(text);
      return options.mask ? fill(options.mask, digitsFor(options.mask, text)) : text;
  }
}

/** A value that was not typed: an amount from the back end may have fewer decimals than the mask shows. */
export function maskValue(kind: MaskKind | (string & {}), value: string, options: MaskOptions = {}): string {
  const isAmount = kind === "money" && /^\d+(\.\d+)?$/.test(value);
  return applyMask(kind, isAmount ? Number(value).toFixed(options.precision ?? 2) : value, options);
}
