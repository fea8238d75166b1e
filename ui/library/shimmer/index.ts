export {
  BackgroundShimmerEffect,
  BackgroundShimmerEffectHeight,
  backgroundShimmerEffectTestID,
} from "./BackgroundShimmerEffect";
export { CategorySkeletonCard } from "./CategorySkeletonCard";
export { LoaderSkeletonElement } from "./LoaderSkeletonElement";
export { ShimmerEffect } from "./ShimmerEffect";
