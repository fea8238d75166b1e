import type { ServiceFactSheetAnalytics } from "@quarvel/features/buying/fact-sheet";
import type { WbbAnalytics } from "@quarvel/features/wbb/feed";
import { WbbAnalyticsComponentIds, WbbAnalyticsPageIds } from "@quarvel/features/wbb/names";

export function getPdpServiceFactSheetAnalytics(analytics: WbbAnalytics): ServiceFactSheetAnalytics {
  const page = analytics[WbbAnalyticsPageIds.PDP];
  const linkClick = page?.linkClick?.[WbbAnalyticsComponentIds.PDP.FactSheet];
  return {
    onOpenSfsLinkClickModal: linkClick,
    onCloseSfsLinkClickModal: linkClick && { ...linkClick, linkName: "Close" },
    sfsPageLoadModal: page?.pageLoad,
    errorAnalytics: { onClickSfsCallButton: linkClick && { ...linkClick, linkName: "Call" } },
  };
}
