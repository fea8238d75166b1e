/*
 * Shows the page where a phone is configured, with content that SkeletonPage builds from cards.
 * The route's parameters are turned into a starting state once per mounted page, and that state
 * goes along as contextParams. The outer component therefore only sets the page color and a key;
 * the inner one does the work.
 */
import { useConst } from "@quarvel/core/utils/hooks";
import { MAIN_PAGE, PaymentOptionType, ScreenName } from "@quarvel/features/buying/names";
import { PurchasePage } from "@quarvel/features/buying/pieces";
import { useNewDevicePurchase } from "@quarvel/features/buying/to-cart";
import { isNewToWireless } from "@quarvel/features/support/state";
import { rootNavigation } from "@quarvel/frame/navigation/root";
import type { ScreenProps } from "@quarvel/frame/navigation/screens";
import { usePageColor } from "@quarvel/frame/pages/plain-page";
import { SkeletonPage } from "@quarvel/frame/pages/skeleton-page/page";
import { useColors } from "@quarvel/ui/theme";
import type { DeviceConfigurationParams } from "../names";
import type { DevicePageState } from "./device";

/**
 * Defined outside the component so that each render passes the same function.
 */
const nameDevice = ({ productKey }: DevicePageState) => ({ productKey });

/** A phone for a new line: its color, its capacity, how it is paid, and the line's number. */
export function DeviceConfiguration({
  route: { params },
}: Pick<ScreenProps<"DeviceConfiguration">, "route">) {
  usePageColor("uiRibbonBackgroundWhite");
  // Opened for another phone while it lies beneath, the page begins anew.
  return <DevicePage key={`${params?.productKey} ${params?.skuId}`} params={params} />;
}

function DevicePage({ params }: { params?: DeviceConfigurationParams }) {
  const backgroundColor = useColors("FLOATING_CARD");
  // Made once and then kept, so later parameters take effect only through a new key: going from
  // "P1 S1" to "P1 S2" mounts a new page with its own state.
  const contextParams = useConst(() => pageStateOf(params));
  useNewDevicePurchase(contextParams.productKey);
  const pageHeaders = useConst(() => ({ "product-key": contextParams.productKey ?? "" }));
  return (
    <PurchasePage>
      <SkeletonPage
        sectionListProps={{ style: { backgroundColor } }}
        skeletonId={ScreenName.AAL_PDP_PAGE}
        shouldUseGetCardsV2
        forceRefresh
        enableScrollLoading={false}
        pageHeaders={pageHeaders}
        contextParams={contextParams}
        selectCardsParams={nameDevice}
        redirectToMainPage={() => rootNavigation.navigate(MAIN_PAGE)}
      />
    </PurchasePage>
  );
}

/**
 * The named fields come after the spread and win over parameters of the same name. The color and
 * capacity begin with skuId, which may be undefined, and payment begins with installments.
 */
const pageStateOf = (params: DeviceConfigurationParams = {}): DevicePageState => ({
  ...params,
  isNonWirelessUser: isNewToWireless(params?.isNonWirelessUser),
  selectedSku: params.skuId,
  selectedInstallment: PaymentOptionType.INSTALLMENT,
});
