/*
 * Finds the page load for a position among the content pages, and gives undefined where the index
 * or the page isn't there.
 */
import type { PageLoad } from "@quarvel/core/analytics";
import type { OnBoardingData } from "./records";

/** The content's pages in their order. */
const CONTENT_PAGES = ["callScreeningPage", "reportingPage", "infoPage", "activatePage"] as const;

export function getOnboardingAnalytics(
  data: Partial<OnBoardingData> | undefined,
  pageIndex: number,
): PageLoad | undefined {
  const page = CONTENT_PAGES[pageIndex];
  return page && data?.[page]?.analyticsPageLoad;
}
