import { useState } from "react";
import type { LayoutChangeEvent } from "react-native";

const heightOf = ({ nativeEvent }: LayoutChangeEvent) => nativeEvent.layout.height;

/** How high the drawer's parts want to be. A part that is squeezed by a drag keeps the height that it had. */
export function useCostSummaryCardState(headerExtraHeight: number) {
  const [collapsedCostSummaryHeight, setCollapsed] = useState(0);
  const [expandedCostSummaryHeight, setExpanded] = useState(0);
  const [headerHeight, setHeader] = useState(0);
  return {
    collapsedCostSummaryHeight,
    expandedCostSummaryHeight,
    headerHeight,
    onCollapsedCostSummaryHeightChange: (event: LayoutChangeEvent) => {
      const height = heightOf(event);
      setCollapsed((known) => Math.max(known, height));
    },
    onExpandedCostSummaryHeightChange: (event: LayoutChangeEvent) => {
      const height = heightOf(event);
      setExpanded((known) => Math.max(known, height));
    },
    editHeaderHeight: (event: LayoutChangeEvent) => {
      const height = heightOf(event);
      setHeader((known) => (height > known ? height + headerExtraHeight : known));
    },
  };
}
