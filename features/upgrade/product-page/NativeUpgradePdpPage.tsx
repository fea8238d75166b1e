import { FlowCodeValues } from "@quarvel/core/analytics";
import { useAppSelector } from "@quarvel/core/store";
import { useConst } from "@quarvel/core/utils/hooks";
import { isEqual, isRecord } from "@quarvel/core/utils/pure";
import { MAIN_PAGE } from "@quarvel/features/buying/names";
import { PurchasePage, priceAwaited } from "@quarvel/features/buying/pieces";
import {
  getUpgradeDeviceSelector,
  type SelectedDeviceParams,
  selectUpgradeDevice,
} from "@quarvel/features/upgrade/state";
import { rootNavigation } from "@quarvel/frame/navigation/root";
import { type ScreenProps, useScreenParams } from "@quarvel/frame/navigation/screens";
import { useSkeletonUtils, useUpdateSkeletonState } from "@quarvel/frame/pages/skeleton-page/context";
import { SkeletonPage } from "@quarvel/frame/pages/skeleton-page/page";
import { useEffect, useRef, useState } from "react";
import { nativeUpgradePdpSkeletonId, type UpgradePageParams } from "./names";
import { anotherPhone, cardsParamsOf, type UpgradePageContext, upgradePageContext } from "./pageContext";
import { priceSummaryCardDispatch, priceSummarySelector, setDeepLinkAction } from "./state";

const PAGE_LOAD = { flowCode: FlowCodeValues.DSUP };

/** One line's new phone, with all that can be chosen about it. Opened again for another line, it begins anew. */
export function NativeUpgradePdpPage({ route }: Pick<ScreenProps<"NativeUpgradePdp">, "route">) {
  const params = route.params ?? {};
  const line = useLine(params);
  return <Upgrade key={line?.subscriberNumber} line={line} params={params} />;
}

interface UpgradeProps {
  params: UpgradePageParams;
  line: Partial<SelectedDeviceParams> | undefined;
}

function Upgrade({ params, line }: UpgradeProps) {
  const contextParams = useConst(() => upgradePageContext(params, line));
  const hasLine = !!contextParams.subscriber;
  // After a reload nobody knows which line it was, but still which phone.
  // biome-ignore lint/correctness/useExhaustiveDependencies: the page leaves once
  useEffect(() => {
    const { selectedDeviceParams, ...chosen } = params;
    if (!hasLine) rootNavigation.replace("deviceUpgrade", chosen);
  }, [hasLine]);
  const { deepLinkAction, selectedDeviceParams } = params;
  // The header names the line.
  useEffect(() => {
    if (line && !selectedDeviceParams) rootNavigation.setParams({ selectedDeviceParams: line });
  }, [line, selectedDeviceParams]);
  const known = useAppSelector(priceSummarySelector);
  // The first link counts: whoever may order early can come back by another way.
  // biome-ignore lint/correctness/useExhaustiveDependencies: only another link is a reason to look again
  useEffect(() => {
    if (!known && deepLinkAction) priceSummaryCardDispatch(setDeepLinkAction(deepLinkAction));
  }, [deepLinkAction]);
  if (!hasLine) return null;
  return (
    <PurchasePage awaited={priceAwaited()}>
      <SkeletonPage
        skeletonId={nativeUpgradePdpSkeletonId}
        shouldUseGetCardsV2
        enableScrollLoading={false}
        contextParams={contextParams}
        selectCardsParams={cardsParamsOf}
        pageLoadOverride={PAGE_LOAD}
        ListHeaderComponent={PhoneFromParams}
        redirectToMainPage={() => rootNavigation.navigate(MAIN_PAGE)}
      />
    </PurchasePage>
  );
}

/** The catalogue that lies over the page comes back to it with another phone, and without the line. */
function useLine({ selectedDeviceParams }: UpgradePageParams) {
  const named = isRecord(selectedDeviceParams) ? selectedDeviceParams : undefined;
  const [known, setKnown] = useState(
    () => named ?? getUpgradeDeviceSelector(selectUpgradeDevice).selectedDeviceParams,
  );
  if (!named || named.subscriberNumber === known?.subscriberNumber) return known;
  setKnown(named);
  return named;
}

/** The row of phones, the catalogue that lies over the page and links name another phone in its parameters. */
function PhoneFromParams() {
  const { skuId, productKey } = useScreenParams("NativeUpgradePdp") ?? {};
  const share = useUpdateSkeletonState();
  const { getSkeletonState } = useSkeletonUtils();
  const shown = useRef({ skuId, productKey });
  useEffect(() => {
    const named = { skuId, productKey };
    if (isEqual(shown.current, named)) return;
    shown.current = named;
    // The same one again keeps its color and capacity.
    const isShown = !!productKey && productKey === (getSkeletonState() as UpgradePageContext).productKey;
    if (skuId && !isShown) share(anotherPhone(productKey, skuId));
  }, [productKey, skuId, share, getSkeletonState]);
  return null;
}
