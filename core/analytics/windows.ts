import { useEffect } from "react";
import { AnalyticsManager } from "./AnalyticsManager";
import { useReportPageOnFocus } from "./focusHooks";
import { AnalyticsMORVASK } from "./pipeline/AnalyticsMORVASK";
import type { LinkClick, PageLoad } from "./types";
import { pageLoadModalKey } from "./vocabulary/fields";

/** A window is no repeat when it opens again, whatever the page beneath it has reported meanwhile. */
function reportWindow(pageLoad: PageLoad | null | undefined): void {
  if (!pageLoad) return;
  const optionalData = { ...pageLoad.optionalData, [pageLoadModalKey]: true };
  AnalyticsManager.sendRNPageLoad({ ...pageLoad, optionalData }, false);
}

export interface SheetReports {
  pageLoad?: PageLoad;
  /** Each way to close it. */
  linkClicks?: { closeButton?: LinkClick; swipeDrawerButton?: LinkClick; backButton?: LinkClick };
}

/** The callbacks of a bottom sheet that counts as a page of its own. */
export function reportedSheet({ pageLoad, linkClicks = {} }: SheetReports = {}, onClose: () => void) {
  const closeBy = (linkClick?: LinkClick) => () => {
    AnalyticsManager.sendRNLinkClick(linkClick);
    onClose();
  };
  return {
    onModalShow: () => reportWindow(pageLoad),
    onModalHide: () => AnalyticsMORVASK.modalClosed(),
    onCloseModal: closeBy(linkClicks.closeButton),
    onSwipeClose: closeBy(linkClicks.swipeDrawerButton),
    onBackClose: closeBy(linkClicks.backButton),
  };
}

/** For a window without such callbacks: it counts as a page for as long as this has its record. */
export function useReportedWindow(pageLoad: PageLoad | null | undefined): void {
  // Another address is another window.
  const open = pageLoad ? pageLoad.locationUrl || "unnamed" : undefined;
  useReportPageOnFocus(() => reportWindow(pageLoad), [open]);
  useEffect(() => (open ? () => AnalyticsMORVASK.modalClosed() : undefined), [open]);
}
