import { AnalyticsManager, getPrevPageLoadEvent, type LinkClick } from "@quarvel/core/analytics";
import { Live } from "@quarvel/core/config";
import type { LinkDescriptor } from "@quarvel/frame/navigation/links";

/** The link click of each button by its id, and that of the close button. */
type ButtonListLinkClicks = Record<string, LinkClick> & {
  offerSelectionModalCloseLinkClick?: LinkClick;
};

interface ButtonListPayload {
  link: LinkDescriptor;
  linkClicks?: ButtonListLinkClicks;
}

interface ClosePayload {
  /** The page below is in view again and reports itself. */
  sendModalClosedPageLoad: boolean;
  analyticsLinkClick?: LinkClick;
}

const state = new Live<{ isVisible: boolean; payload?: ButtonListPayload }>({ isVisible: false });

/** The one sheet of its kind: any link may open it, the root of the app draws it. */
export const buttonListSheet = {
  useState: state.useValue,
  show(payload: ButtonListPayload): void {
    state.value = { isVisible: true, payload };
  },
  hide({ sendModalClosedPageLoad, analyticsLinkClick }: ClosePayload): void {
    // The buttons stay until the sheet has left the screen.
    state.value = { ...state.value, isVisible: false };
    if (analyticsLinkClick) AnalyticsManager.sendRNLinkClick(analyticsLinkClick);
    const pageBelow = getPrevPageLoadEvent();
    if (sendModalClosedPageLoad && pageBelow) AnalyticsManager.sendRNPageLoad(pageBelow, false);
  },
};
