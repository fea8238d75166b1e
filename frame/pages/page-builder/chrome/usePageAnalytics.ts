/*
 * Sends a page load through the focus hook, built from the page's own analytics together with an
 * optional override and originator.
 */
import { AnalyticsManager, type PageLoad, useReportPageOnFocus } from "@quarvel/core/analytics";
import type { LinkDescriptor } from "@quarvel/frame/navigation/links";
import { pageLoadOf } from "@quarvel/frame/pages/page-load";

/** Reports the page each time the customer comes to it. */
export function usePageAnalytics(
  analytics: { pageLoad?: PageLoad } | undefined,
  pageLoadOverride?: PageLoad,
  originator?: LinkDescriptor,
): void {
  const isAtOnce = true;
  useReportPageOnFocus(
    () => {
      // Analytics may be undefined or lack a pageLoad; nothing is sent then.
      if (!analytics?.pageLoad) return;
      AnalyticsManager.sendRNPageLoad(pageLoadOf(analytics.pageLoad, pageLoadOverride, originator));
    },
    [analytics],
    isAtOnce,
  );
}
