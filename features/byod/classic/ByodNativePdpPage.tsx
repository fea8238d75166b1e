/*
 * Shows the customer's device as a product page made of cards, which SkeletonPage puts together.
 * The state built here goes in as contextParams; the cards read it and update it, and nameDevice
 * derives the parameters for requesting them from it.
 */
import { useAppSelector } from "@quarvel/core/store";
import { useConst } from "@quarvel/core/utils/hooks";
import { selectByodPDPDeviceDetails } from "@quarvel/features/buying/choice";
import { MAIN_PAGE, ScreenName } from "@quarvel/features/buying/names";
import { PurchasePage } from "@quarvel/features/buying/pieces";
import { rootNavigation } from "@quarvel/frame/navigation/root";
import type { ScreenProps } from "@quarvel/frame/navigation/screens";
import { SkeletonPage } from "@quarvel/frame/pages/skeleton-page/page";
import { ByodNativePdpSkeleton } from "../ByodNativePdpSkeleton";
import { OFFER_CATEGORY } from "../names";
import type { ByodPageState } from "./cards";

/** Picture and offers are those of the model. */
const nameDevice = ({ deviceDetails }: ByodPageState) => ({
  skuId: deviceDetails?.skuId,
  offerCategory: OFFER_CATEGORY,
});

/** The customer's own phone as a product, in the older look. */
export function ByodNativePdpPage({ route: { params } }: Pick<ScreenProps<"ByodNativePDP">, "route">) {
  const stored = useAppSelector(selectByodPDPDeviceDetails);
  const contextParams = useConst((): ByodPageState => {
    // Details in the route's params win over those in the store, which serve when the page is
    // opened without them. With neither, the friendly name and the skuId stay undefined too. The
    // SIM choice starts closed, and PdpCtaCard opens it later through the same state.
    const deviceDetails = params?.deviceDetails ?? stored;
    return {
      deviceDetails,
      deviceFriendlyName: deviceDetails?.deviceFriendlyName,
      isNonWirelessUser: params?.isNonWirelessUser,
      showFulfillments: false,
    };
  });
  return (
    <PurchasePage>
      <SkeletonPage
        skeletonId={ScreenName.BYOD_PDP_PAGE}
        shouldUseGetCardsV2
        forceRefresh
        contextParams={contextParams}
        selectCardsParams={nameDevice}
        CustomSkeletonPage={ByodNativePdpSkeleton}
        redirectToMainPage={() => rootNavigation.navigate(MAIN_PAGE)}
      />
    </PurchasePage>
  );
}
