import { statusOfFailure } from "@quarvel/core/network";
import { getAppDispatch, getAppSelector } from "@quarvel/core/store";
import { getErrorStatus, isClientErrorStatusCode } from "@quarvel/core/utils/pure";
import {
  type AutopayAnswer,
  getAutopaySavings,
  getPriceToday,
  handleBillingPrices,
  summaryOfCart,
} from "@quarvel/features/wbb/billing";
import {
  boosterOf,
  selectBoosterChoice,
  selectDeliveryLines,
  selectIndividualId,
  selectWbbBillingSummary,
  selectWbbCart,
  setDeliveryLines,
  setIsBoosterSelected,
  setWbbCart,
  useCachedWbbFeed,
  type WbbCartAnswer,
} from "@quarvel/features/wbb/feed";
import { isInCart, useIdentity } from "@quarvel/features/wbb/to-checkout";
import { useFetchAll } from "@quarvel/frame/pages/plain-page";
import { useRef } from "react";
import { getAutopayPrices, getCheckout } from "./checkoutService";
import { deliveryTo } from "./delivery/addressLines";
import { mayBeOrdered } from "./order/useOrder";
import type { WbbCartName, WbbCheckoutAnswer } from "./records";

const totalsOf = (answer: WbbCartAnswer) =>
  [
    getPriceToday(answer),
    summaryOfCart(answer).finalPrice,
    getAppSelector(selectWbbBillingSummary)?.finalPrice,
  ].join();

export interface LoadedCheckout {
  answer: WbbCheckoutAnswer;
  cartName: WbbCartName;
  /** Nothing where nobody has said what it changes. */
  autopaySavings?: string;
  /** What it comes to today and each month, with AutoPay and without. Another one is news. */
  totals: string;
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
  /** Of an order. Without a reason it is the cart that has gone: what was kept of it no longer counts. */
  const refusal = useRef<{ hasReason: boolean }>(undefined);

  /** Nothing when it has left the cart. */
  async function load(signal: AbortSignal): Promise<LoadedCheckout | undefined> {
    // From the cart's link nobody has asked yet who buys.
    if (!getAppSelector(selectIndividualId)) {
      const [failure] = await lookUp();
      if (failure) throw failure;
    }
    const [error, checkout] = await getCheckout(serviceAddressId);
    const isMissing = !!error && statusOfFailure(error) === CONFLICT;
    const isListed = isInCart(serviceAddressId, !isMissing);
    const isGone = isMissing && (!isListed || mayBeOrdered(serviceAddressId));
    const isShown = !!fetching.data?.[0];
    const isRefusedAsGone = refusal.current?.hasReason === false;
    // The cart may lag for longer than anybody reckons with: what shows goes only once an order was refused.
    const mayGo = isRefusedAsGone || (isGone && !!refusal.current);
    if (error && isShown && !mayGo) throw error;
    const kept = isRefusedAsGone ? undefined : getAppSelector(selectWbbCart)?.cart;
    const cart = isGone ? undefined : (checkout?.cart ?? kept);
    if (!cart) {
      // What passes by itself says nothing of the cart.
      if (error && !isClientErrorStatusCode(getErrorStatus(error))) throw error;
      // Of an order that may have been placed the next press still has to find the same one.
      if (!mayBeOrdered(serviceAddressId)) getAppDispatch()(setWbbCart(undefined));
      return undefined;
    }
    refusal.current = undefined;
    // The service's own word counts more than what was chosen here, but may lag behind what it has accepted on this page.
    const isAccepted = isShown && !!getAppSelector(selectDeliveryLines)?.length;
    if (checkout?.deliveryAddress && !isAccepted) getAppDispatch()(setDeliveryLines(undefined));
    const cartName = { cartId: cart.id, serviceAddressId };
    const [unpriced, prices] = await getAutopayPrices(cartName);
    // Without them the total would seem to have changed.
    if (unpriced && isShown && getAppSelector(selectWbbBillingSummary)) throw unpriced;
    const answer = {
      deliveryAddress: addressInfo?.fullAddress && deliveryTo(addressInfo.fullAddress),
      ...checkout,
      cart,
    };
    // Meanwhile it may have been ordered, and nothing is kept of what was.
    const autopaySavings = signal.aborted ? undefined : keep({ cart }, prices);
    return { answer, cartName, autopaySavings, totals: totalsOf(answer) };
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

  const fetching = useFetchAll([load], [serviceAddressId]);
  return {
    ...fetching,
    onRefused(hasReason: boolean) {
      refusal.current = { hasReason };
      fetching.renew();
    },
  };
}
