export { DefaultCardLoader } from "./DefaultCardLoader";
export { ErrorScreen, errorScreenTestIds } from "./ErrorScreen";
export { FullPageSpinner, fullPageSpinnerTestIds } from "./FullPageSpinner";
export { useReportCards, useSetImpressionNotSentItems } from "./impressions";
export { PullGesture } from "./PullGesture";
export {
  PullToRefresh,
  ReleaseToRefresh,
} from "./PullToRefresh";
export { usePageAnalytics } from "./usePageAnalytics";
export { usePullToRefresh } from "./usePullToRefresh";
