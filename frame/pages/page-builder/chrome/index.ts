export { DefaultCardLoader } from "./DefaultCardLoader";
export { ErrorScreen, errorScreenTestIds } from "./ErrorScreen";
export { FullPageSpinner, fullPageSpinnerTestIds } from "./FullPageSpinner";
export { type ReportCardsOptions, useReportCards, useSetImpressionNotSentItems } from "./impressions";
export { PullGesture } from "./PullGesture";
export {
  PullToRefresh,
  type PullToRefreshProps,
  ReleaseToRefresh,
  type ReleaseToRefreshProps,
} from "./PullToRefresh";
export { usePageAnalytics } from "./usePageAnalytics";
export { usePullToRefresh } from "./usePullToRefresh";
