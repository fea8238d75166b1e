import { isFontScaleOverThreshold } from "@quarvel/core/utils/pure";
import { useFontScale } from "@quarvel/platform/appearance";
import type { ComponentType } from "react";
import { text } from "../texts";
import { CostSummary, CostSummaryLargeFontScale } from "./classicDrawer";
import { CostSummaryFS, CostSummaryLargeFontScaleFS } from "./newerDrawer";
import type { BroadbandCartCostSummaryProps, WholeCostSummaryProps } from "./record";

const NO_PRICE = { title: "", price: "" };

function drawn(Drawer: ComponentType<WholeCostSummaryProps>, props: BroadbandCartCostSummaryProps) {
  const { expandedCostSummary: costs = {}, title, monthlyPrice, buttonText } = props;
  return (
    <Drawer
      // Other costs, or none, ask for other heights: the drawer is measured anew.
      key={JSON.stringify(costs)}
      {...props}
      title={title || text("broadbandCart.title")}
      monthlyPrice={monthlyPrice ?? costs.monthlyTotal ?? costs.subtotal ?? NO_PRICE}
      expandedCostSummary={costs}
      buttonText={buttonText || text("broadbandCart.checkOut")}
    />
  );
}

/** A cart's costs at the page's lower edge, in the classic design. It stands after the page, in a view of its own. */
export const BroadbandCartCostSummary = (props: BroadbandCartCostSummaryProps) =>
  drawn(isFontScaleOverThreshold(useFontScale()) ? CostSummaryLargeFontScale : CostSummary, props);

/** The same in the newer design, which stacks its prices from the first step of enlarged text on. */
export const BroadbandCartCostSummaryFS = (props: BroadbandCartCostSummaryProps) =>
  drawn(isFontScaleOverThreshold(useFontScale(), 1) ? CostSummaryLargeFontScaleFS : CostSummaryFS, props);
