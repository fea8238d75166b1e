import {
  AnalyticsManager,
  type LinkClick,
  type PageLoad,
  useReportPageOnFocus,
} from "@quarvel/core/analytics";

// The records come with the server's content, which may leave any of them out.

export function reportClick(linkClick: LinkClick | undefined): void {
  if (linkClick) AnalyticsManager.sendRNLinkClick(linkClick);
}

/** Reports the page each time it shows, the first time as soon as an answer has brought its record. */
export function usePageLoad(pageLoad: PageLoad | null | undefined): void {
  useReportPageOnFocus(() => pageLoad && AnalyticsManager.sendRNPageLoad(pageLoad), [pageLoad?.locationUrl]);
}
