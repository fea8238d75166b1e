import { useSkeletonUtils } from "@quarvel/frame/pages/skeleton-page/context";
import { useEffect } from "react";
import type { BroadbandCartCostSummaryRecord, BroadbandCartPageState } from "./record";

/** Draws nothing: it hands the costs to the page, whose drawer shows them, and new ones when the cart has changed. */
export function BroadbandCartCostSummaryCard(record: BroadbandCartCostSummaryRecord) {
  const { getSkeletonState } = useSkeletonUtils();
  const { title, monthlyPrice, todayPrice, buttonText, expandedCostSummary } = record;
  // biome-ignore lint/correctness/useExhaustiveDependencies: the page's own properties change with each scroll
  useEffect(() => {
    const { setCostSummaryCardData } = getSkeletonState() as BroadbandCartPageState;
    setCostSummaryCardData?.(record);
  }, [title, monthlyPrice, todayPrice, buttonText, expandedCostSummary]);
  return null;
}
