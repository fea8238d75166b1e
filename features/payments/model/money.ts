/** The back end writes money as a decimal text, "45.10": never compare two of them as texts. */
export interface Amount {
  amountDue: string;
  /** The sign, "$". */
  currency?: string;
}
