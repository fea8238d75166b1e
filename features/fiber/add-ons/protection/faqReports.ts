/*
 * Turns the record's analytics into the reports a sheet takes; without analytics every entry is
 * undefined.
 */
import type { SheetReports } from "@quarvel/core/analytics";
import type { FiberFaq } from "../records";
import { HOME_TECH_PROTECTION_FAQ_MODAL_PAGE_URL } from "./faqIds";

/** The questions count as a page of their own. */
export function faqReports({ analytics }: Pick<FiberFaq, "analytics">): SheetReports {
  const { faqPageLoad, linkClick } = analytics ?? {};
  // The close button, the swipe and the back button all report this same click. An empty
  // `locationUrl` is replaced by the default.
  const close = linkClick?.closeDrawerButton;
  return {
    pageLoad: faqPageLoad && {
      ...faqPageLoad,
      locationUrl: faqPageLoad.locationUrl || HOME_TECH_PROTECTION_FAQ_MODAL_PAGE_URL,
    },
    linkClicks: { closeButton: close, swipeDrawerButton: close, backButton: close },
  };
}
