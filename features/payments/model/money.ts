import { toCents } from "@quarvel/core/utils/pure";

/** The back end writes money as a decimal text, "45.10": never compare two of them as texts. */
export interface Amount {
  amountDue: string;
  /** The sign, "$". */
  currency?: string;
  /** "CR" marks a credit, whichever sign the amount has. */
  paymentType?: string;
}

export const isCredit = ({ amount }: { amount?: Amount }): boolean =>
  amount?.paymentType === "CR" || (toCents(amount?.amountDue) ?? 0) < 0;
