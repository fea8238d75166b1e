/*
 * Draws shimmers of fixed height that hold the room of a message or a button until its data
 * arrives.
 */
import { BorderRadius } from "@quarvel/ui/design-system/tokens";
import { LoaderSkeletonElement } from "@quarvel/ui/library/shimmer";

export const ResultsTipsShimmerLoader = () => (
  <LoaderSkeletonElement fixedHeight={88} cornerRadius={BorderRadius._12} />
);

export const ResultsButtonShimmerLoader = () => (
  <LoaderSkeletonElement fixedHeight={48} cornerRadius={BorderRadius.full} />
);
