import type { PageLoad } from "@quarvel/core/analytics";
import { MAIN_PAGE } from "@quarvel/features/buying/names";
import { PurchasePage } from "@quarvel/features/buying/pieces";
import { useLeaveWithLine } from "@quarvel/features/buying/to-cart";
import { rootNavigation } from "@quarvel/frame/navigation/root";
import { SkeletonPage, type SkeletonPageProps } from "@quarvel/frame/pages/skeleton-page/page";
import type { AddOnsPageState } from "./addOnsPage";

interface AddOnsPageProps extends Pick<SkeletonPageProps, "skeletonId" | "maintainVisibleContentPosition"> {
  state: AddOnsPageState;
  pageLoadOverride?: PageLoad;
}

/** What protection covers depends on the phone. */
const nameDevice = ({ skuid }: AddOnsPageState) => ({ skuId: skuid });

export function AddOnsPage({ state, ...page }: AddOnsPageProps) {
  useLeaveWithLine(state.losgId);
  return (
    <PurchasePage>
      <SkeletonPage
        {...page}
        shouldUseGetSkeletonV2
        shouldUseGetCardsV2
        forceRefresh
        enableScrollLoading={false}
        contextParams={state}
        selectCardsParams={nameDevice}
        redirectToMainPage={() => rootNavigation.navigate(MAIN_PAGE)}
      />
    </PurchasePage>
  );
}
