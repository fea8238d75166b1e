export { ShimmerSkeletonPage } from "./ShimmerSkeletonPage";
export { LOWEST_STOP } from "./stops";
