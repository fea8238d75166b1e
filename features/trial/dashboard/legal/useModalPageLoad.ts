import {
  AnalyticsManager,
  type PageLoad,
  pageLoadModalKey,
  useReportPageOnFocus,
} from "@quarvel/core/analytics";

/** Reports the terms while they are open. Whoever opened them says whether they count as closed. */
export function useModalPageLoad(pageLoad: PageLoad | undefined, isVisible: boolean): void {
  useReportPageOnFocus(() => {
    if (!isVisible || !pageLoad) return;
    const optionalData = { ...pageLoad.optionalData, [pageLoadModalKey]: true };
    AnalyticsManager.sendRNPageLoad({ ...pageLoad, optionalData }, false);
  }, [isVisible, pageLoad?.locationUrl]);
}
