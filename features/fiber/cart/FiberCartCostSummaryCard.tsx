import {
  BroadbandCartCostSummaryCard,
  type BroadbandCartCostSummaryRecord,
} from "@quarvel/features/broadband/cart";
import { useSkeletonUtils } from "@quarvel/frame/pages/skeleton-page/context";
import { useEffect } from "react";

export interface FiberCartCostsState {
  setCostSummaryCardData: (record: BroadbandCartCostSummaryRecord | undefined) => void;
}

/** Hands the costs to the page's drawer, and takes them back once the cart holds nothing to pay for. */
export function FiberCartCostSummaryCard(record: BroadbandCartCostSummaryRecord) {
  const { getSkeletonState } = useSkeletonUtils();
  useEffect(
    () => () => (getSkeletonState() as FiberCartCostsState).setCostSummaryCardData(undefined),
    [getSkeletonState],
  );
  return <BroadbandCartCostSummaryCard {...record} />;
}
