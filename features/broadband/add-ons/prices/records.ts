/** All prices come as they are shown. */
export interface PriceLine {
  title: string;
  price: string;
}

export interface OneTimePriceSummary {
  dueToday: PriceLine;
  oneTimeDiscounts?: PriceLine[];
}

export interface DiscountsSummary {
  totalDiscounts?: PriceLine;
  recurringDiscounts?: PriceLine[];
}

/** What a cart comes to in all. */
export interface ExpandedCostSummary extends DiscountsSummary {
  subtotal?: PriceLine;
  taxesAndFees?: PriceLine;
  /** What is left to pay each month. */
  monthlyTotal?: PriceLine;
  oneTimePriceSummary?: OneTimePriceSummary;
}
