export {
  BackgroundShimmerEffect,
  BackgroundShimmerEffectHeight,
  backgroundShimmerEffectTestID,
} from "./BackgroundShimmerEffect";
export { CategorySkeletonCard } from "./CategorySkeletonCard";
export { LoaderSkeletonElement, type LoaderSkeletonElementProps } from "./LoaderSkeletonElement";
export { ShimmerEffect } from "./ShimmerEffect";
