export { handleFeedError } from "./handleFeedError";
export { FailureContext, PageError, RetryContext } from "./PageError";
export { SkeletonPage, type SkeletonPageProps } from "./SkeletonPage";
export { useHasWholePageFailed } from "./WholeFailure";
