export { handleFeedError } from "./handleFeedError";
export { PageError, type PageErrorProps, RetryContext } from "./PageError";
export { SkeletonPage, type SkeletonPageProps } from "./SkeletonPage";
export { useHasWholePageFailed } from "./WholeFailure";
