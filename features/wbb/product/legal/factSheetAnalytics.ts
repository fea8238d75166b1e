/*
 * Picks the fact sheet's reports out of the analytics and puts them under the names its card
 * expects. The opening click belongs to the product page, the rest to the sheet's own page.
 */
import type { ServiceFactSheetAnalytics } from "@quarvel/features/buying/fact-sheet";
import type { WbbAnalytics } from "@quarvel/features/wbb/feed";
import { WbbAnalyticsComponentIds, WbbAnalyticsPageIds } from "@quarvel/features/wbb/names";

const { PDP, FactSheet } = WbbAnalyticsComponentIds;

/** In full screen the sheet is a page of its own. */
export function getPdpServiceFactSheetAnalytics(analytics: WbbAnalytics): ServiceFactSheetAnalytics {
  // A page without analytics gives undefined reports instead of an error.
  const { pageLoad, linkClick } = analytics[WbbAnalyticsPageIds.FactSheet] ?? {};
  return {
    onOpenSfsLinkClickModal: analytics[WbbAnalyticsPageIds.PDP]?.linkClick?.[PDP.FactSheet],
    onCloseSfsLinkClickModal: linkClick?.[FactSheet.Close],
    sfsPageLoadModal: pageLoad,
    errorAnalytics: { onClickSfsCallButton: linkClick?.[FactSheet.Call] },
  };
}
