export { handleFeedError } from "./handleFeedError";
export { PageError } from "./PageError";
export { SkeletonPage, type SkeletonPageProps } from "./SkeletonPage";
