export { ShimmerSkeletonPage } from "./ShimmerSkeletonPage";
export { StoreFinderPlaceholder } from "./StoreFinderPlaceholder";
export { LOWEST_STOP } from "./stops";
