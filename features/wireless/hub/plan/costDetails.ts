/*
 * Describes the cost details as sections of lines that may nest, and maps two free strings, a
 * colour name and a subscription type, to values that the app can draw. Both mappings end in a
 * default, so an unknown string still gives a result.
 */
import { KindrelSubscriptionType } from "@quarvel/features/benefits/membership";
import type { ThemeColorKey } from "@quarvel/ui/theme";
import type { MonthlyAmount } from "./plan";

export interface CostLine {
  collapsableTitle: string;
  collapsableSubtitle?: string;
  collapsableTitleValue?: MonthlyAmount;
  /** "GREEN" or "RED". */
  valueColor?: string;
  /** Marks a discount of the benefits programme. */
  discountLabel?: string;
  subscriptionType?: string;
  subLines?: CostLine[];
}

export interface CostSection {
  sectionHeader?: string;
  collapsableRows?: CostLine[];
}

export interface CostDetailsData {
  header?: string;
  subHeader?: string;
  /** The last one holds the totals. */
  sections?: CostSection[];
  closeButtonTitle?: string;
}

/**
 * The match is exact: "RED" gives ALWAYS_LIGHT_RED, but "red" or no name gives BLACK.
 */
export function setColorForCollapsibleValues(colorName?: string): ThemeColorKey {
  if (colorName === "RED") return "ALWAYS_LIGHT_RED";
  return colorName === "GREEN" ? "GREEN" : "BLACK";
}

export const setKindrelSubscriptionType = (type?: string): KindrelSubscriptionType =>
  type === KindrelSubscriptionType.APPRECIATION ? type : KindrelSubscriptionType.KINDREL;
