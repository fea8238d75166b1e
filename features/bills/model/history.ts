export const BillHistoryDelta = { INCREASED: "increased", DECREASED: "decreased" } as const;
export type BillHistoryDelta = (typeof BillHistoryDelta)[keyof typeof BillHistoryDelta];

/** How a bill differs from the one before it. */
export interface BillChange {
  billVariance?: number;
  billVarianceDisplay?: string;
  billVarianceIndicator?: BillHistoryDelta;
}

export interface BillEntry extends BillChange {
  statementId: string;
  /** A UTC midnight. */
  billDate: string;
  totalAmountDue: string;
}

export interface BillItem {
  description: string;
  amount: string;
  /** The bill before did not have it. */
  isNew?: boolean;
}

/** Its amounts are decimal texts. */
export interface BillBreakdownData {
  statementId: string;
  period: string;
  sections: (BillItem & { items?: BillItem[] | null })[];
}

export interface BillHistoryAnswer {
  /** Newest first. */
  billHistoryData?: BillEntry[];
  /** The breakdown of the newest bill. */
  billHistoryVarianceData?: BillBreakdownData;
}
