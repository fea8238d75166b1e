import { toCents } from "@quarvel/core/utils/pure";

/** The back end writes money as a decimal text, "45.10": never compare two of them as texts. */
export interface Amount {
  amountDue: string;
  /** The sign, "$". */
  currency?: string;
  /** "CR" marks a credit, whichever sign the amount has. */
  paymentType?: string;
}

/** In cents, below zero for a credit; nothing for a text such as "N/A". */
export function owedCents(amount: Amount | undefined): number | undefined {
  const cents = toCents(amount?.amountDue);
  return cents && amount?.paymentType === "CR" ? -Math.abs(cents) : cents;
}

export const isCredit = ({ amount }: { amount?: Amount }): boolean =>
  amount?.paymentType === "CR" || (owedCents(amount) ?? 0) < 0;
