export {
  BackgroundShimmerEffect,
  BackgroundShimmerEffectHeight,
  backgroundShimmerEffectTestID,
} from "./BackgroundShimmerEffect";
export { CategorySkeletonCard } from "./CategorySkeletonCard";
export { ShimmerEffect } from "./ShimmerEffect";
