/*
 * Passes the fact sheet's events on to analytics. Opening the sheet and calling are plain clicks
 * under names of their own.
 */
import {
  AnalyticsManager,
  AnalyticsMORVASK,
  type LinkClick,
  type PageLoad,
  pageLoadModalKey,
} from "@quarvel/core/analytics";
import { reportClick } from "@quarvel/frame/pages/plain-page";

export const sendAnalyticsLinkClickOnOpenSfsActionSheet = reportClick;
export const sendAnalyticsLinkClickOnClickSfsCallButton = reportClick;

/**
 * Without a page load nothing is sent. The optionalData given here replaces any that the page load
 * brought.
 */
export function sendAnalyticsPageFactSheetActionSheet(pageLoad: PageLoad | undefined): void {
  if (pageLoad) AnalyticsManager.sendRNPageLoad({ ...pageLoad, optionalData: { [pageLoadModalKey]: true } });
}

/**
 * The modal is reported closed whether or not there is a click to report.
 */
export function sendCloseAnalyticsSfsModal(linkClick: LinkClick | undefined): void {
  reportClick(linkClick);
  AnalyticsMORVASK.modalClosed();
}
