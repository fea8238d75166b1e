import { useFeatureFlagEnabled } from "@quarvel/core/flags";
import { useAppSelector } from "@quarvel/core/store";
import { PurchasePage } from "@quarvel/features/buying/pieces";
import {
  selectFiberUserSessionOriginatorPageUrl,
  selectFiberUserSessionServiceAddressId,
  useFiberPageFsSkeletonVerticalMargin,
} from "@quarvel/features/fiber/flow";
import {
  type FiberPageState,
  fiberPdpSkeletonPageConfig,
  fiberPdpSkeletonPageConfigFS,
} from "@quarvel/features/fiber/names";
import { FiberSkeletonPageLoader } from "@quarvel/features/fiber/placeholder";
import { rootNavigation } from "@quarvel/frame/navigation/root";
import { MainStackScreenName } from "@quarvel/frame/navigation/screen-names";
import { SkeletonPage } from "@quarvel/frame/pages/skeleton-page/page";
import { useColors } from "@quarvel/ui/design-system/tokens";
import { useMemo } from "react";
import { View } from "react-native";

/** Its plans, offers and prices belong to one address. */
const cardsParamsOf = ({ addressId }: Partial<FiberPageState>) => ({ addressId });

export function useFiberPdpPageLogic(backgroundColor: string) {
  const isFullScreen = useFeatureFlagEnabled("SVC_USE_FIBER_BUYFLOW_FS");
  const { top } = useFiberPageFsSkeletonVerticalMargin();
  return {
    state: {
      ...(isFullScreen ? fiberPdpSkeletonPageConfigFS : fiberPdpSkeletonPageConfig),
      // The price at the lower edge makes room for what lies there.
      containerStyle: { backgroundColor, marginTop: isFullScreen ? top : 0 },
    },
  };
}

/** The plans of one address, with all that comes with them. */
export function FiberPdpPage() {
  const addressId = useAppSelector(selectFiberUserSessionServiceAddressId);
  const originalUrl = useAppSelector(selectFiberUserSessionOriginatorPageUrl);
  const { state } = useFiberPdpPageLogic(useColors("uiRibbonBackgroundWhite"));
  const contextParams = useMemo((): FiberPageState => ({ addressId }), [addressId]);
  return (
    <View style={[{ flex: 1 }, state.containerStyle]}>
      {/* Another address is another page: nothing of the former one's offers stays. */}
      <PurchasePage key={addressId}>
        <SkeletonPage
          skeletonId={state.skeletonPageId}
          pageName={state.skeletonPageName}
          shouldUseGetSkeletonV2
          shouldUseGetCardsV2
          forceRefresh
          refetchEnabled={false}
          // The last card holds the price, which stands at the screen's edge from the start.
          enableScrollLoading={false}
          contextParams={contextParams}
          selectCardsParams={cardsParamsOf}
          originator={{ originalUrl }}
          CustomSkeletonPage={FiberSkeletonPageLoader}
          redirectToMainPage={() => rootNavigation.navigate(MainStackScreenName.MAIN_PAGE)}
        />
      </PurchasePage>
    </View>
  );
}
