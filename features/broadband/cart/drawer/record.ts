import type { LinkClick } from "@quarvel/core/analytics";
import type { ExpandedCostSummary, PriceLine } from "@quarvel/features/broadband/add-ons";

/** What the server says of a cart's costs. */
export interface BroadbandCartCostSummaryRecord {
  /** Of the open drawer. */
  title?: string;
  /** Beside the button while the drawer is closed. */
  monthlyPrice?: PriceLine;
  todayPrice?: PriceLine;
  buttonText?: string;
  expandedCostSummary?: ExpandedCostSummary;
  analytics?: { button?: LinkClick; openDrawer?: LinkClick; closeDrawer?: LinkClick };
}

export interface BroadbandCartCostSummaryProps extends BroadbandCartCostSummaryRecord {
  onButtonPress: () => void;
  /** The button's action is under way. */
  isLoading?: boolean;
  isButtonEnabled?: boolean;
}

/** What a drawer can't do without: the app's own words, and the best price there is, stand in for it. */
export interface WholeCostSummaryProps extends BroadbandCartCostSummaryProps {
  title: string;
  monthlyPrice: PriceLine;
  buttonText: string;
  expandedCostSummary: ExpandedCostSummary;
}

/** What a cart page puts into the record that its cards share, to be given the costs for its drawer. */
export interface BroadbandCartPageState {
  setCostSummaryCardData?: (record: BroadbandCartCostSummaryRecord) => void;
}
