/*
 * Sends the page load for the questions directly, marked as a modal, and does nothing if the
 * record has none.
 */
import { AnalyticsManager, pageLoadModalKey } from "@quarvel/core/analytics";
import type { FiberFaq } from "../records";
import { HOME_TECH_PROTECTION_FAQ_MODAL_PAGE_URL } from "./faqIds";

/** The questions count as a page of their own. */
export function reportFaqShown({ analytics }: Pick<FiberFaq, "analytics">) {
  const pageLoad = analytics?.faqPageLoad;
  if (!pageLoad) return;
  // Order matters: the record's own address replaces the default, and the merged `optionalData`
  // comes last to keep the marker.
  AnalyticsManager.sendRNPageLoad({
    locationUrl: HOME_TECH_PROTECTION_FAQ_MODAL_PAGE_URL,
    ...pageLoad,
    optionalData: { ...pageLoad.optionalData, [pageLoadModalKey]: true },
  });
}
