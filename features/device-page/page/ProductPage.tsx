import type { PageLoad } from "@quarvel/core/analytics";
import { useConst } from "@quarvel/core/utils/hooks";
import { buyNewDevicePDPActions, buyNewdevicePDPDispatch } from "@quarvel/features/buying/choice";
import { MAIN_PAGE } from "@quarvel/features/buying/names";
import { PurchasePage } from "@quarvel/features/buying/pieces";
import { rootNavigation } from "@quarvel/frame/navigation/root";
import { SkeletonPage, type SkeletonPageProps } from "@quarvel/frame/pages/skeleton-page/page";
import { useEffect } from "react";
import type { AgnosticPdpParams } from "../names";
import { pageContextOf } from "./pageContext";

interface ProductPageProps
  extends Pick<SkeletonPageProps, "skeletonId" | "shouldUseGetSkeletonV2" | "sectionListProps"> {
  params: AgnosticPdpParams | undefined;
  pageLoadOverride?: PageLoad;
}

/** A phone with all that can be chosen about it. */
export function ProductPage({ params, ...page }: ProductPageProps) {
  const contextParams = useConst(() => pageContextOf(params));
  // A line that an earlier page has put into the cart is not this one's to change.
  useEffect(() => void buyNewdevicePDPDispatch(buyNewDevicePDPActions.beginPurchase()), []);
  return (
    <PurchasePage>
      <SkeletonPage
        {...page}
        shouldUseGetCardsV2
        enableScrollLoading={false}
        contextParams={contextParams}
        redirectToMainPage={() => rootNavigation.navigate(MAIN_PAGE)}
      />
    </PurchasePage>
  );
}
