import { isFontScaleOverThreshold } from "@quarvel/core/utils/pure";
import { useFontScale } from "@quarvel/platform/appearance";
import type { ComponentType } from "react";
import { CostSummary, CostSummaryLargeFontScale } from "./classicDrawer";
import { CostSummaryFS, CostSummaryLargeFontScaleFS } from "./newerDrawer";
import type { BroadbandCartCostSummaryProps } from "./record";

/** Other costs, or none, ask for other heights: the drawer is measured anew. */
const drawn = (
  Drawer: ComponentType<BroadbandCartCostSummaryProps>,
  props: BroadbandCartCostSummaryProps,
) => <Drawer key={JSON.stringify(props.expandedCostSummary)} {...props} />;

/** A cart's costs at the page's lower edge, in the classic design. It stands after the page, in a view of its own. */
export const BroadbandCartCostSummary = (props: BroadbandCartCostSummaryProps) =>
  drawn(isFontScaleOverThreshold(useFontScale()) ? CostSummaryLargeFontScale : CostSummary, props);

/** The same in the newer design, which stacks its prices from the first step of enlarged text on. */
export const BroadbandCartCostSummaryFS = (props: BroadbandCartCostSummaryProps) =>
  drawn(isFontScaleOverThreshold(useFontScale(), 1) ? CostSummaryLargeFontScaleFS : CostSummaryFS, props);
