import { AnalyticsManager, type Impression, useReportOnFocus } from "@quarvel/core/analytics";

export interface LanderCardProps {
  /** The report waits until the page has come to rest. */
  shouldDelayAnalytics?: boolean;
}

export function useCardImpression(impression: Impression | undefined, shouldDelayAnalytics = false): void {
  const report = () => impression && AnalyticsManager.sendRNImpression(impression);
  useReportOnFocus(report, [impression?.contentFriendlyName], !shouldDelayAnalytics);
}
