/*
 * Names the cost drawer's parts for tests. The IDs are built once, as the module loads, so whoever
 * sets them and whoever looks for them can import the same values.
 */
import { setTestID } from "@quarvel/core/utils/pure";

/**
 * One name fills the first two arguments, so these IDs differ by kind alone.
 */
const ofCollapsed = (kind: string) =>
  setTestID("CollapsedCostSummaryContent", "CollapsedCostSummaryContent", kind);
const ofExpanded = (kind: string) =>
  setTestID("ExpandedCostSummaryContent", "ExpandedCostSummaryContent", kind);

export const costSummaryFooterContainerID = setTestID("CostSummary", "Footer", "container");
export const costSummaryCardViewFooterHeaderContainerID = setTestID("CostSummary", "header", "container");
export const closedDrawerXButtonID = setTestID("CostSummary", "closeCostSummaryDrawer", "XButton");
export const collapsedCostSummaryContentContainerID = ofCollapsed("container");
export const expandedCostSummaryContentContainerID = ofExpanded("container");
export const expandedCostSummaryScrollViewID = ofExpanded("scrollView");
export const expandedCostSummarySubtotalContainerID = ofExpanded("subtotalContainer");
