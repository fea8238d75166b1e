/*
 * Builds the show, hide and close callbacks of a bottom sheet: opening sends a page load, and each
 * way of closing reports its own link before the shared onClose runs.
 */
import {
  AnalyticsManager,
  AnalyticsMORVASK,
  type LinkClick,
  type PageLoad,
  pageLoadModalKey,
} from "@quarvel/core/analytics";
import { reportClick } from "@quarvel/frame/pages/plain-page";

export interface SheetReports {
  pageLoad?: PageLoad;
  /** Each way to close it. */
  linkClicks?: { closeButton?: LinkClick; swipeDrawerButton?: LinkClick; backButton?: LinkClick };
}

/** The callbacks of a bottom sheet that counts as a page of its own. */
export function reportedSheet({ pageLoad, linkClicks = {} }: SheetReports = {}, onClose: () => void) {
  const closeBy = (linkClick?: LinkClick) => () => {
    reportClick(linkClick);
    onClose();
  };
  return {
    onModalShow() {
      if (!pageLoad) return;
      // Works on copies, so the caller's pageLoad never carries the modal mark; placed last, the
      // mark wins over an equal key.
      const optionalData = { ...pageLoad.optionalData, [pageLoadModalKey]: true };
      AnalyticsManager.sendRNPageLoad({ ...pageLoad, optionalData });
    },
    onModalHide: () => AnalyticsMORVASK.modalClosed(),
    onCloseModal: closeBy(linkClicks.closeButton),
    onSwipeClose: closeBy(linkClicks.swipeDrawerButton),
    onBackClose: closeBy(linkClicks.backButton),
  };
}
