/*
 * Shows the shop lander by giving SkeletonPage its page name, its skeleton id and the parts to
 * fill in. PageError serves for a failed page and for an empty one alike, and an empty view at the
 * head of the list keeps the cards clear of the header.
 */
import { useFeatureFlagEnabled } from "@quarvel/core/flags";
import { useAppSelector } from "@quarvel/core/store";
import { ShopLanderV2SkeletonId, ShopLanderV2StackScreenNames } from "@quarvel/features/shop/names";
import { selectHeaderHeight, selectRibbonHeaderHeight } from "@quarvel/frame/navigation/headers/state";
import { PageError, SkeletonPage } from "@quarvel/frame/pages/skeleton-page/page";
import { useColors } from "@quarvel/ui/design-system/tokens";
import { LoadingSpinner } from "@quarvel/ui/library/loading-spinner";
import { View } from "react-native";
import { loadingSpinnerTestIds } from "./testIds";

export function ShopLanderV2SkeletonPage() {
  const backgroundColor = useColors("uiRibbonBackgroundWhite");
  return (
    <View style={{ flex: 1, backgroundColor }}>
      <SkeletonPage
        pageName={ShopLanderV2StackScreenNames.SHOP_LANDER_V2_LANDING}
        skeletonId={ShopLanderV2SkeletonId.SHOP_LANDER_V2}
        shouldUseGetSkeletonV2
        shouldUseGetCardsV2
        redirectToMainPage={stayHere}
        errorPage={<PageError />}
        emptyPage={<PageError />}
        CustomSkeletonPage={ShopLanderV2LoadingSpinner}
        ListHeaderComponent={RoomForHeader}
      />
    </View>
  );
}

/** A tab's first page is the main page already. */
const stayHere = () => {};

/**
 * The flag chooses the selector, not whether the hook is called, so the order of hooks stays the
 * same when the flag changes.
 */
function RoomForHeader() {
  const isRibbon = useFeatureFlagEnabled("SVC_ENABLE_ZIDARUDU_GLOBAL_HEADER");
  return (
    <View style={{ height: useAppSelector(isRibbon ? selectRibbonHeaderHeight : selectHeaderHeight) }} />
  );
}

/**
 * The test id follows the kind of spinner: "Overlay" over a page, "Loader" when overlay is left
 * out.
 */
const ShopLanderV2LoadingSpinner = ({ overlay = false }: { overlay?: boolean }) => (
  <LoadingSpinner overlay={overlay} testID={loadingSpinnerTestIds[overlay ? "Overlay" : "Loader"]} />
);
