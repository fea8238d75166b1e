/*
 * Shows the checkout: cards for the two addresses and the price, with the payment bar as the
 * footer of the list. The cards and the bar don't know each other; they meet in the page's
 * context, which starts with the checkout state, the cart and the address. The bar has to stay
 * inside SkeletonPage, because it reads that context.
 */
import { useAppSelector } from "@quarvel/core/store";
import { useConst } from "@quarvel/core/utils/hooks";
import { checkoutPageState } from "@quarvel/features/broadband/checkout";
import { PurchasePage } from "@quarvel/features/buying/pieces";
import {
  selectFiberUserSessionCartId,
  selectFiberUserSessionServiceAddressId,
} from "@quarvel/features/fiber/flow";
import {
  FIBER_CHECKOUT_DELIVERY_ADDRESS_CARD,
  FIBER_CHECKOUT_PRICE_CARD,
  FIBER_CHECKOUT_SERVICE_ADDRESS_CARD,
  fiberCheckoutSkeletonId,
} from "@quarvel/features/fiber/names";
import { FiberCartPageCardSkeletonLoader } from "@quarvel/features/fiber/placeholder";
import { rootNavigation } from "@quarvel/frame/navigation/root";
import { MainStackScreenName } from "@quarvel/frame/navigation/screen-names";
import { SkeletonPage } from "@quarvel/frame/pages/skeleton-page/page";
import { useColors } from "@quarvel/ui/theme";
import { View } from "react-native";
import { FiberCheckoutBar } from "./FiberCheckoutBar";
import { cardsParamsOf, useCartVersion, useRoomForHeader } from "./usePurchasePage";

const CARDS = [
  FIBER_CHECKOUT_SERVICE_ADDRESS_CARD,
  FIBER_CHECKOUT_DELIVERY_ADDRESS_CARD,
  FIBER_CHECKOUT_PRICE_CARD,
];

/**
 * A new version of the cart mounts the checkout anew, and whatever its cards had shared begins
 * again from the initial state.
 */
export const FiberCheckoutPage = () => <CheckoutPage key={useCartVersion(CARDS)} />;

/** Where the service and the equipment go. One pays on the site. */
function CheckoutPage() {
  const addressId = useAppSelector(selectFiberUserSessionServiceAddressId);
  const cartId = useAppSelector(selectFiberUserSessionCartId);
  // Created once for each mount, so that a later render doesn't put a fresh state in place of the
  // one the cards have been working with.
  const contextParams = useConst(() => ({ ...checkoutPageState({ cartId }), addressId }));
  const { FULL_WIDTH_CARD: backgroundColor } = useColors();
  // The padding below comes from a hook called within the markup. That works because it runs on
  // every render; an early return above it would break React's order of hooks.
  return (
    <View style={{ flex: 1, paddingTop: useRoomForHeader(), backgroundColor }}>
      <PurchasePage>
        <SkeletonPage
          skeletonId={fiberCheckoutSkeletonId}
          contextParams={contextParams}
          selectCardsParams={cardsParamsOf}
          forceRefresh
          shouldUseGetSkeletonV2
          shouldUseGetCardsV2
          refetchEnabled={false}
          enableScrollLoading={false}
          ListFooterComponent={<FiberCheckoutBar />}
          CustomSkeletonPage={FiberCartPageCardSkeletonLoader}
          redirectToMainPage={() => rootNavigation.navigate(MainStackScreenName.MAIN_PAGE)}
        />
      </PurchasePage>
    </View>
  );
}
