/*
 * Fits the server's fact sheet card to the shared sheet components. The hook picks the followed
 * plan's document and renames the analytics to the fields that those components take; the
 * component passes the result to one of two layouts, chosen by a feature flag.
 */
import { useFeatureFlagEnabled } from "@quarvel/core/flags";
import { ServiceFactSheetCard, ServiceFactSheetCardFs } from "@quarvel/features/buying/fact-sheet";
import { Space, useColors } from "@quarvel/ui/design-system/tokens";
import { View } from "react-native";
import { FiberCardFsRibbonContainer } from "../FiberCardFsRibbonContainer";
import { useFollowedPlanId } from "../plan/useFollowedPlanId";
import type { FactSheetCard } from "../records";

/** The chosen plan's sheet, for the card that all flows share. */
export function useFiberPdpServiceFactSheetCardModel({ cardData, cardLabels, cardAnalytics }: FactSheetCard) {
  const planId = useFollowedPlanId();
  const { linkClick, serviceFactDetailsPage } = cardAnalytics ?? {};
  // A missing card, plan list or plan entry ends in an undefined htmlContentUrl instead of an
  // error.
  const { htmlContentUrl } = cardData?.plans?.[planId] ?? {};
  // htmlContentUrl follows the spread, so the plan's value replaces one in cardLabels, even when
  // it is undefined.
  return {
    sfsModel: {
      serviceFactSheetLabels: { ...cardLabels, htmlContentUrl },
      serviceFactSheetAnalytics: {
        onOpenSfsLinkClickModal: linkClick?.openInternetFactSheetPopup,
        onCloseSfsLinkClickModal: serviceFactDetailsPage?.linkClicks?.closeButton,
        sfsPageLoadModal: serviceFactDetailsPage?.pageLoad,
        errorAnalytics: { onClickSfsCallButton: linkClick?.onClickSfsCallButton },
      },
      sfsBaseId: "fiberPdp",
    },
  };
}

export function FiberPdpServiceFactSheetCard({ index = 0, ...card }: FactSheetCard) {
  const isFullScreen = useFeatureFlagEnabled("SVC_USE_FIBER_BUYFLOW_FS");
  const color = useColors("uiRibbonBackgroundGray");
  const { sfsModel } = useFiberPdpServiceFactSheetCardModel(card);
  // The flag is tested only after all hooks have run, which keeps their order the same for both
  // layouts.
  if (!isFullScreen)
    return (
      <View style={{ padding: Space.lg }}>
        <ServiceFactSheetCard {...sfsModel} />
      </View>
    );
  return (
    <FiberCardFsRibbonContainer background={{ color }} cardSkeletonIndex={index} isLastCard>
      <ServiceFactSheetCardFs {...sfsModel} />
    </FiberCardFsRibbonContainer>
  );
}
