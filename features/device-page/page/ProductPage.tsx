import { useConst } from "@quarvel/core/utils/hooks";
import { isEqual } from "@quarvel/core/utils/pure";
import { MAIN_PAGE } from "@quarvel/features/buying/names";
import { PurchasePage, priceAwaited } from "@quarvel/features/buying/pieces";
import { useNewDevicePurchase } from "@quarvel/features/buying/to-cart";
import { rootNavigation } from "@quarvel/frame/navigation/root";
import { useScreenParams } from "@quarvel/frame/navigation/screens";
import { useSkeletonUtils, useUpdateSkeletonState } from "@quarvel/frame/pages/skeleton-page/context";
import { SkeletonPage, type SkeletonPageProps } from "@quarvel/frame/pages/skeleton-page/page";
import { useEffect, useRef } from "react";
import type { DevicePageState } from "../devicePage";
import { cardsParamsOf, otherPhone, pageContextOf } from "./pageContext";
import { getFlowCodeByIntent } from "./reports";

const STAYING = { minIndexForVisible: 0, autoscrollToTopThreshold: 1 };

/** A phone with all that can be chosen about it. */
export function ProductPage(page: Pick<SkeletonPageProps, "skeletonId" | "shouldUseGetSkeletonV2">) {
  const params = useScreenParams("AgnosticPdp");
  const contextParams = useConst(() => pageContextOf(params));
  const pageLoadOverride = useConst(() => ({
    flowCode: getFlowCodeByIntent(contextParams.agnosticIntent, !!contextParams.isWirelessUser),
  }));
  useNewDevicePurchase(contextParams.productKey);
  return (
    <PurchasePage awaited={priceAwaited()}>
      <SkeletonPage
        {...page}
        shouldUseGetCardsV2
        // The last card holds the price, which stands at the screen's edge from the start.
        enableScrollLoading={false}
        contextParams={contextParams}
        selectCardsParams={cardsParamsOf}
        pageLoadOverride={pageLoadOverride}
        ListHeaderComponent={PhoneFromParams}
        maintainVisibleContentPosition={STAYING}
        redirectToMainPage={() => rootNavigation.navigate(MAIN_PAGE)}
      />
    </PurchasePage>
  );
}

/** The list of phones, and the catalogue that lies over the page, name another phone in its parameters. */
function PhoneFromParams() {
  const { newDeviceProductKey, newDeviceSkuId } = useScreenParams("AgnosticPdp") ?? {};
  const share = useUpdateSkeletonState();
  const { getSkeletonState } = useSkeletonUtils();
  const shown = useRef({ newDeviceProductKey, newDeviceSkuId });
  useEffect(() => {
    const named = { newDeviceProductKey, newDeviceSkuId };
    if (isEqual(shown.current, named)) return;
    shown.current = named;
    // The same one again keeps its color and capacity.
    const isShown =
      !!newDeviceProductKey && newDeviceProductKey === (getSkeletonState() as DevicePageState).productKey;
    if (!isShown) share(otherPhone(named));
  }, [newDeviceProductKey, newDeviceSkuId, share, getSkeletonState]);
  return null;
}
