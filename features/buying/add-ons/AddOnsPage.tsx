/*
 * Shows the add-ons page of a purchase as a server-driven skeleton page. The route's state and the
 * extras already chosen for that purchase are joined into the context parameters, while the cards
 * get only the device and its line.
 */
import type { PageLoad } from "@quarvel/core/analytics";
import { useConst } from "@quarvel/core/utils/hooks";
import { extrasChosenFor, purchaseOf } from "@quarvel/features/buying/choice";
import { MAIN_PAGE } from "@quarvel/features/buying/names";
import { PurchasePage } from "@quarvel/features/buying/pieces";
import { useLeaveWithLine } from "@quarvel/features/buying/to-cart";
import { rootNavigation } from "@quarvel/frame/navigation/root";
import { SkeletonPage, type SkeletonPageProps } from "@quarvel/frame/pages/skeleton-page/page";
import type { AddOnsPageState } from "./addOns";

interface AddOnsPageProps extends Pick<SkeletonPageProps, "skeletonId" | "maintainVisibleContentPosition"> {
  state: AddOnsPageState;
  pageLoadOverride?: PageLoad;
}

/** What protection covers depends on the phone, and what is chosen of it on the line. */
const nameDevice = ({ skuid, losgId }: AddOnsPageState) => ({ skuId: skuid, losgId });

/**
 * The caller's page props are spread first, so the settings written out below them win.
 */
export function AddOnsPage({ state, ...page }: AddOnsPageProps) {
  useLeaveWithLine(state.losgId);
  // Taken once, when the page mounts: an extra chosen later doesn't change the parameters under a
  // page that is already open. The chosen extras come last and replace fields of the same name in
  // `state`.
  const contextParams = useConst(() => {
    const { selectedInsurance, selectedAccessory } = extrasChosenFor(purchaseOf(state));
    return { ...state, selectedInsurance, selectedAccessory };
  });
  return (
    <PurchasePage>
      <SkeletonPage
        {...page}
        shouldUseGetSkeletonV2
        shouldUseGetCardsV2
        forceRefresh
        enableScrollLoading={false}
        contextParams={contextParams}
        selectCardsParams={nameDevice}
        redirectToMainPage={() => rootNavigation.navigate(MAIN_PAGE)}
      />
    </PurchasePage>
  );
}
