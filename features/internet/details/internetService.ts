export const internetTypes = {
  BB: "BB",
  DSL: "DSL",
  WBB: "WBB",
  WIRELESS_BROADBAND: "WIRELESS_BROADBAND",
} as const;

export const serviceStatusTypes = {
  CANCELLED: "CANCELLED",
  SUSPENDED: "SUSPENDED",
  ACTIVE: "ACTIVE",
} as const;

export interface ServiceStatusDetails {
  status?: keyof typeof serviceStatusTypes;
  /** Stands in the place of a canceled service's name. */
  title?: string;
  /** HTML, with placeholders for the dates. */
  description?: string;
  ctaText?: string;
  ctaLink?: string;
  /** The flow of the app that serves the action in place of its link. */
  ctaNativeFlowId?: string;
  /** As they are to be shown. */
  startDate?: string;
  endDate?: string;
  /** The customer asked for the suspension. */
  isVoluntary?: boolean;
  isSuspensionScheduled?: boolean;
}

export const LineType = { PLAN: "PLAN", ADDONS: "ADDONS", DISCOUNTS: "DISCOUNTS" } as const;
export type LineType = keyof typeof LineType;

export interface CostLine {
  lineType?: LineType;
  lineName: string;
  /** Dollars a month; a discount's are below zero. */
  linePrice?: number | string;
  /** The programme that grants a discount. */
  discountName?: string;
}

/** One home's internet. "WBB" is fixed wireless. */
export interface InternetService {
  internetType?: keyof typeof internetTypes;
  accountName?: string;
  accountNumber?: string;
  serviceAddress?: string;
  /** Paths of the site, where these two kinds are managed. */
  bbLink?: string;
  dslLink?: string;
  statusDetails?: ServiceStatusDetails;
  /** HTML, a highlight between each pair of tags. This and the rest come for fixed wireless alone. */
  planHighlights?: string;
  addOns?: { name: string }[];
  costLines?: CostLine[];
  equipment?: { name: string; description: string }[];
}
