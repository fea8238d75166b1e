import {
  AnalyticsManager,
  type PageLoad,
  pageLoadModalKey,
  useReportPageOnFocus,
} from "@quarvel/core/analytics";

/** Reports a window over the page while it is open. */
export function useModalPageLoad(pageLoad: PageLoad | undefined, isVisible: boolean): void {
  useReportPageOnFocus(() => {
    if (isVisible && pageLoad)
      AnalyticsManager.sendRNPageLoad({ ...pageLoad, optionalData: { [pageLoadModalKey]: true } });
  }, [isVisible, pageLoad?.locationUrl]);
}
