import { centsToDecimal, type Dollars, formatCents, toCents } from "@quarvel/core/utils/pure";
import { withDecimalPoint } from "./paymentFields";
import { text } from "./texts";

export interface ApplePayOffer {
  /** A decimal text. */
  amount: string;
  /** Stands in the button's place while the form says another amount. */
  hint?: string;
}

const isHeld = (typed: unknown, cents: number) => {
  const amount = withDecimalPoint(String(typed ?? ""));
  // A comma that is left may be the point: 12,50 is no 1250.
  return !amount.includes(",") && toCents(amount) === cents;
};

/**
 * What a form's Apple Pay button charges: the first of these amounts that isn't zero. The service may book all that is
 * due whatever our reply says, so there is no button while the form's own field for an amount holds another one.
 */
export function applePayOffer(due: Dollars[], field?: { val?: unknown }): ApplePayOffer | undefined {
  const cents = due.map((amount) => toCents(amount) ?? 0).find((amount) => amount > 0);
  if (!cents) return undefined;
  const hint =
    field && !isHeld(field.val, cents)
      ? text("dialog.applePayWhole", { amount: formatCents(cents) })
      : undefined;
  return { amount: centsToDecimal(cents), hint };
}
