/*
 * Shows the cart as a server-described list of cards with a drawer of costs beneath it. The two
 * exported pages differ only in the skeleton they name, and a feature flag chooses between the
 * classic and the full-screen look. The page passes the address, the cart and a setter for the
 * costs to its cards through the context; a card calls the setter, which makes the drawer appear
 * with its way to the checkout.
 */
import { useFeatureFlagEnabled } from "@quarvel/core/flags";
import { useAppSelector } from "@quarvel/core/store";
import { setTestID } from "@quarvel/core/utils/pure";
import {
  BroadbandCartCostSummary,
  BroadbandCartCostSummaryFS,
  type BroadbandCartCostSummaryRecord,
} from "@quarvel/features/broadband/cart";
import {
  selectFiberUserSessionCartId,
  selectFiberUserSessionServiceAddressId,
  useHeaderTitle,
} from "@quarvel/features/fiber/flow";
import {
  FiberCardsFS,
  FiberCartSkeletonCards,
  type FiberPageState,
  FiberStackScreenName,
  fiberCartFsSelfInstallSkeletonPage,
  fiberCartFsTechInstallSkeletonPage,
  fiberCartSelfInstallSkeletonPage,
  fiberCartTechInstallSkeletonPage,
} from "@quarvel/features/fiber/names";
import { FiberCartPageCardSkeletonLoader } from "@quarvel/features/fiber/placeholder";
import { rootNavigation } from "@quarvel/frame/navigation/root";
import { MainStackScreenName } from "@quarvel/frame/navigation/screen-names";
import { SkeletonPage } from "@quarvel/frame/pages/skeleton-page/page";
import { useColors } from "@quarvel/ui/theme";
import { useMemo, useState } from "react";
import { View } from "react-native";
import { CartTitle } from "./CartTitle";
import type { FiberCartCostsState } from "./FiberCartCostSummaryCard";
import { text } from "./texts";
import { cardsParamsOf, useCartVersion, useRoomForHeader } from "./usePurchasePage";

export const skeletonPageContainerTestId = setTestID("fiberCartPage", "container", "skeletonPage");

interface FiberCartPageProps {
  skeletonPageName: string;
  skeletonPageId: string;
}

/**
 * Holds the cards of both looks, whichever one the flag selects. The two objects are merged by
 * key, so a key they shared would keep only the full-screen value.
 */
const CARDS = Object.values({ ...FiberCartSkeletonCards, ...FiberCardsFS });

/**
 * A new version changes the key, and React then mounts CartPage anew: the costs and the measured
 * title height start over instead of surviving from the earlier cart.
 */
const FiberCartPage = (props: FiberCartPageProps) => <CartPage key={useCartVersion(CARDS)} {...props} />;

/** What is bought for an address, over the drawer with its costs. */
function CartPage({ skeletonPageName, skeletonPageId }: FiberCartPageProps) {
  // The exported pages pick their skeleton by this same flag. The two choices must agree, or the
  // cards of one look would lie on the background and above the drawer of the other.
  const isFullScreen = useFeatureFlagEnabled("SVC_USE_FIBER_BUYFLOW_FS");
  const addressId = useAppSelector(selectFiberUserSessionServiceAddressId);
  const cartId = useAppSelector(selectFiberUserSessionCartId);
  // Undefined until a card hands over the costs, and again once the cost card unmounts. While it
  // is undefined there is no drawer, and so no button to the checkout.
  const [costs, setCostSummaryCardData] = useState<BroadbandCartCostSummaryRecord>();
  // Storing the costs renders the page again, but the context object stays the same until the
  // address or the cart changes. The setter comes from useState and never changes, so it needs no
  // place among the dependencies.
  const contextParams = useMemo(
    (): FiberPageState & FiberCartCostsState => ({ addressId, cartId, setCostSummaryCardData }),
    [addressId, cartId],
  );
  const { BACKGROUND, FULL_WIDTH_CARD } = useColors();
  // The classic cards stand out from the page, the newer ones lie on it.
  const backgroundColor = isFullScreen ? FULL_WIDTH_CARD : BACKGROUND;
  const paddingTop = useRoomForHeader();
  // Infinity stands for a title not measured yet, since no scroll offset can reach it. In the
  // full-screen look CartTitle is not drawn and the value stays so.
  const [titleHeight, setTitleHeight] = useState(Number.POSITIVE_INFINITY);
  const sectionListProps = useHeaderTitle(
    { title: text("fiberCartPage.title"), height: titleHeight },
    { isWanted: !isFullScreen, hasLine: true },
  );
  const CostSummary = isFullScreen ? BroadbandCartCostSummaryFS : BroadbandCartCostSummary;
  return (
    <View style={{ flex: 1, paddingTop, backgroundColor }}>
      <View testID={skeletonPageContainerTestId} style={{ flex: 1 }}>
        <SkeletonPage
          skeletonId={skeletonPageId}
          pageName={skeletonPageName}
          contextParams={contextParams}
          selectCardsParams={cardsParamsOf}
          forceRefresh
          shouldUseGetSkeletonV2
          shouldUseGetCardsV2
          refetchEnabled={false}
          enableScrollLoading={false}
          CustomSkeletonPage={FiberCartPageCardSkeletonLoader}
          redirectToMainPage={() => rootNavigation.navigate(MainStackScreenName.MAIN_PAGE)}
          ListHeaderComponent={isFullScreen ? undefined : <CartTitle onHeight={setTitleHeight} />}
          sectionListProps={sectionListProps}
        />
      </View>
      {costs && (
        <CostSummary
          {...costs}
          onButtonPress={() => rootNavigation.navigate(FiberStackScreenName.FIBER_CHECKOUT)}
        />
      )}
    </View>
  );
}

/** The gateway comes by mail. */
export const FiberCartSelfInstallPage = () => (
  <FiberCartPage
    {...(useFeatureFlagEnabled("SVC_USE_FIBER_BUYFLOW_FS")
      ? fiberCartFsSelfInstallSkeletonPage
      : fiberCartSelfInstallSkeletonPage)}
  />
);

/** A technician brings it, and a line into the house. */
export const FiberCartTechInstallPage = () => (
  <FiberCartPage
    {...(useFeatureFlagEnabled("SVC_USE_FIBER_BUYFLOW_FS")
      ? fiberCartFsTechInstallSkeletonPage
      : fiberCartTechInstallSkeletonPage)}
  />
);
