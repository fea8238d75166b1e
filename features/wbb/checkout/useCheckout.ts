import { statusOfFailure } from "@quarvel/core/network";
import { getAppDispatch, getAppSelector } from "@quarvel/core/store";
import { getErrorStatus, isClientErrorStatusCode } from "@quarvel/core/utils/pure";
import { type AutopayAnswer, getAutopaySavings, handleBillingPrices } from "@quarvel/features/wbb/billing";
import {
  boosterOf,
  selectBoosterChoice,
  selectIndividualId,
  selectWbbCart,
  setDeliveryLines,
  setIsBoosterSelected,
  setWbbCart,
  useCachedWbbFeed,
  type WbbCartAnswer,
} from "@quarvel/features/wbb/feed";
import { useIdentity } from "@quarvel/features/wbb/to-checkout";
import { useFetchAll } from "@quarvel/frame/pages/plain-page";
import { getAutopayPrices, getCheckout } from "./checkoutService";
import { deliveryTo } from "./delivery/addressLines";
import type { WbbCartName, WbbCheckoutAnswer } from "./records";

export interface LoadedCheckout {
  answer: WbbCheckoutAnswer;
  cartName: WbbCartName;
  /** Nothing where nobody has said what it changes. */
  autopaySavings?: string;
}

/** The cart has nothing for this address. */
const CONFLICT = 409;

/**
 * Makes the page of the feed and of what the cart last answered, and lays over them what the back end says anew at each
 * visit.
 */
export function useCheckout() {
  const { addressInfo, booster } = useCachedWbbFeed((feed) => ({
    addressInfo: feed.addressInfo,
    booster: boosterOf(feed.productsAndOffers),
  }));
  const serviceAddressId = addressInfo?.addressId;
  const { lookUp } = useIdentity();

  /** Nothing when it has left the cart. */
  async function load(): Promise<LoadedCheckout | undefined> {
    // From the cart's link nobody has asked yet who buys.
    if (!getAppSelector(selectIndividualId)) {
      const [failure] = await lookUp();
      if (failure) throw failure;
    }
    const [error, checkout] = await getCheckout(serviceAddressId);
    const isGone = !!error && statusOfFailure(error) === CONFLICT;
    const cart = isGone ? undefined : (checkout?.cart ?? getAppSelector(selectWbbCart)?.cart);
    if (!cart) {
      // What passes by itself says nothing of the cart.
      if (error && !isClientErrorStatusCode(getErrorStatus(error))) throw error;
      return undefined;
    }
    // The service's own word counts more than what was chosen here.
    if (checkout?.deliveryAddress) getAppDispatch()(setDeliveryLines(undefined));
    const cartName = { cartId: cart.id, serviceAddressId };
    const [, prices] = await getAutopayPrices(cartName);
    const answer = {
      deliveryAddress: addressInfo?.fullAddress && deliveryTo(addressInfo.fullAddress),
      ...checkout,
      cart,
    };
    return { answer, cartName, autopaySavings: keep({ cart }, prices) };
  }

  function keep(answer: WbbCartAnswer, prices: AutopayAnswer | undefined): string | undefined {
    const dispatch = getAppDispatch();
    dispatch(setWbbCart(answer));
    if (getAppSelector(selectBoosterChoice) === undefined) {
      const items = answer.cart?.productOrderItem ?? [];
      dispatch(
        setIsBoosterSelected(
          items.some(({ productOffering }) => !!booster && productOffering?.id === booster.id),
        ),
      );
    }
    if (!prices) return undefined;
    handleBillingPrices(dispatch, prices);
    return getAutopaySavings(answer, prices);
  }

  return useFetchAll([load], [serviceAddressId]);
}
