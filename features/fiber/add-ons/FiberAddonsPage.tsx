/*
 * Shows the extras that can be bought with a chosen fiber plan, as a skeleton page whose cards are
 * loaded by name. Address, cart and plan are read from the store once, as the page opens, and go
 * into the page's shared state; from there `cardsParamsOf` takes what the requests for cards need.
 * The title comes the other way, from the page's content through a setter in that state. Three
 * exported pages differ only in the skeleton they name, and a feature flag turns each into its
 * full-screen form.
 */
import { useFeatureFlagEnabled } from "@quarvel/core/flags";
import { getAppSelector } from "@quarvel/core/store";
import { useConst } from "@quarvel/core/utils/hooks";
import { getGeneratedTestID } from "@quarvel/core/utils/pure";
import type { BuyFlowTitleData } from "@quarvel/features/broadband/pieces";
import { PurchasePage } from "@quarvel/features/buying/pieces";
import {
  selectFiberUserSessionCartId,
  selectFiberUserSessionSelectedPlanId,
  selectFiberUserSessionServiceAddressId,
  useFiberPageFsSkeletonVerticalMargin,
  useHeaderTitle,
} from "@quarvel/features/fiber/flow";
import {
  FIBER_FS_SUFFIX,
  type FiberAddonsPageState,
  FiberAddonsSkeletonPageName,
} from "@quarvel/features/fiber/names";
import { FiberSkeletonLoader, FiberSkeletonPageLoader } from "@quarvel/features/fiber/placeholder";
import { rootNavigation } from "@quarvel/frame/navigation/root";
import { MainStackScreenName } from "@quarvel/frame/navigation/screen-names";
import type { PageState } from "@quarvel/frame/pages/skeleton-page/context";
import { SkeletonPage } from "@quarvel/frame/pages/skeleton-page/page";
import { useColors } from "@quarvel/ui/theme";
import { useState } from "react";
import { View } from "react-native";
import { selectedItemsOf } from "./choice";
import { TITLE_PADDING } from "./openingCards";
import { PlanGone } from "./PlanGone";

export const fiberAddonsPageContainerTestId = getGeneratedTestID("fiberAddonsPage", "container");

/** The page is about the plan that was chosen when it opened. */
const openedFor = (): FiberAddonsPageState => ({
  addressId: getAppSelector(selectFiberUserSessionServiceAddressId),
  cartId: getAppSelector(selectFiberUserSessionCartId),
  selectedItems: {
    plan: { id: getAppSelector(selectFiberUserSessionSelectedPlanId), monthlyPrice: 0 },
    addons: {},
  },
});

/** What an extra costs, or whether it is included, depends on the plan; whether it is chosen already, on the cart. */
const cardsParamsOf = (shared: PageState) => {
  // The shared state is typed for pages in general, hence the cast to a partial: either field may
  // be absent.
  const { addressId, cartId } = shared as Partial<FiberAddonsPageState>;
  // The chosen extras are left out, so choosing one doesn't change what the cards are asked for.
  return { addressId, cartId, planId: selectedItemsOf(shared).plan.id };
};

/**
 * The union of the names' values, not of their keys, so a page can't be given a name that the list
 * lacks.
 */
type PageName = (typeof FiberAddonsSkeletonPageName)[keyof typeof FiberAddonsSkeletonPageName];

/** The extras that go with the chosen plan. */
function FiberAddonsPage({ classicPage }: { classicPage: PageName }) {
  const isFullScreen = useFeatureFlagEnabled("SVC_USE_FIBER_BUYFLOW_FS");
  // Used only in full screen, yet called on each render, since hooks must not depend on a
  // condition.
  const { top } = useFiberPageFsSkeletonVerticalMargin();
  const backgroundColor = useColors("FULL_WIDTH_CARD");
  // Undefined until something on the page has called the setter handed on below.
  const [title, setTitle] = useState<BuyFlowTitleData>();
  // Made once for the life of the page. Built on each render, it would read the store again and
  // could move to another plan under the customer's hands.
  const contextParams = useConst(() => ({ ...openedFor(), setBuyFlowTitleData: setTitle }));
  // Until a title has come there is nothing to show in the header, and in full screen none is
  // wanted. The padding is added because the reported height is that of the title alone.
  const sectionListProps = useHeaderTitle(
    title && { title: title.title, height: title.titleHeight + TITLE_PADDING },
    { isWanted: !isFullScreen },
  );
  // The suffix leads to the full-screen skeleton, so for each classic name the suffixed one must
  // exist as well.
  const page = isFullScreen ? classicPage + FIBER_FS_SUFFIX : classicPage;
  return (
    <View
      testID={fiberAddonsPageContainerTestId}
      style={{ flex: 1, backgroundColor, marginTop: isFullScreen ? top : 0 }}
    >
      <PurchasePage>
        <SkeletonPage
          skeletonId={page}
          pageName={page}
          contextParams={contextParams}
          selectCardsParams={cardsParamsOf}
          forceRefresh
          shouldUseGetSkeletonV2
          shouldUseGetCardsV2
          refetchEnabled={false}
          // The last card holds the total, which stands at the screen's edge from the start.
          enableScrollLoading={false}
          sectionListProps={sectionListProps}
          ListHeaderComponent={<PlanGone />}
          CustomSkeletonPage={isFullScreen ? FiberSkeletonLoader : FiberSkeletonPageLoader}
          redirectToMainPage={() => rootNavigation.navigate(MainStackScreenName.MAIN_PAGE)}
        />
      </PurchasePage>
    </View>
  );
}

const {
  FIBER_ADDONS_NO_LUMARO_PRO_PAGE,
  FIBER_ADDONS_OPTIONAL_LUMARO_PRO_PAGE,
  FIBER_ADDONS_INCLUDED_LUMARO_PRO_PAGE,
} = FiberAddonsSkeletonPageName;

/**
 * These are components of their own, so each can stand for a separate screen, while everything but
 * the skeleton's name is shared.
 */
export const FiberAddonsNoLumaroProPage = () => (
  <FiberAddonsPage classicPage={FIBER_ADDONS_NO_LUMARO_PRO_PAGE} />
);
export const FiberAddonsOptionalLumaroProPage = () => (
  <FiberAddonsPage classicPage={FIBER_ADDONS_OPTIONAL_LUMARO_PRO_PAGE} />
);
export const FiberAddonsIncludedLumaroProPage = () => (
  <FiberAddonsPage classicPage={FIBER_ADDONS_INCLUDED_LUMARO_PRO_PAGE} />
);
