/*
 * Chooses which page load is reported for a call: the live one while it runs, and afterwards the
 * one that fits its classification.
 */
import type { PageLoad } from "@quarvel/core/analytics";
import type { CallHistoryCardType } from "@quarvel/features/call-assistant/names";
import type { ScreeningPageLoads } from "./records";

const AFTER_CALL: Record<CallHistoryCardType, keyof ScreeningPageLoads> = {
  IMPORTANT: "afterCallImportantPageLoad",
  UNCATEGORIZED: "afterCallUncategorizedPageLoad",
  BLOCKED: "afterCallRejectedPageLoad",
};

/** A call's page is another one for analytics once the call has ended. */
export function buildCallScreeningPageAnalytics(
  hasEnded: boolean,
  pageLoads: ScreeningPageLoads | undefined,
  classification: CallHistoryCardType | undefined,
): PageLoad | undefined {
  if (!hasEnded) return pageLoads?.callScreeningPageLoad;
  // A missing classification, or one that AFTER_CALL does not list, gives undefined instead of
  // some other page's load.
  return classification && pageLoads?.[AFTER_CALL[classification]];
}
