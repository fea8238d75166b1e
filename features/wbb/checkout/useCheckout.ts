import { statusOfFailure } from "@quarvel/core/network";
import { getAppDispatch, getAppSelector } from "@quarvel/core/store";
import { type AutopayAnswer, handleBillingPrices } from "@quarvel/features/wbb/billing";
import {
  boosterOf,
  selectBoosterChoice,
  selectIndividualId,
  setIsBoosterSelected,
  setWbbCart,
  useCachedWbbFeed,
  type WbbBillingSummary,
} from "@quarvel/features/wbb/feed";
import { useIdentity } from "@quarvel/features/wbb/to-checkout";
import { useFetchAll } from "@quarvel/frame/pages/plain-page";
import { getAutopayPrices, getCheckout } from "./checkoutService";
import type { WbbCheckoutAnswer } from "./records";

export interface LoadedCheckout {
  answer: WbbCheckoutAnswer;
  autopaySummary: WbbBillingSummary;
}

/** The cart has nothing for this address. */
const CONFLICT = 409;

/** Loads the checkout anew at each visit: what an earlier cart said does not count. */
export function useCheckout() {
  const { addressId, booster } = useCachedWbbFeed(({ addressInfo, productsAndOffers }) => ({
    addressId: addressInfo?.addressId,
    booster: boosterOf(productsAndOffers),
  }));
  const { lookUp } = useIdentity();

  /** Nothing when it has left the cart. */
  async function load(): Promise<LoadedCheckout | undefined> {
    // From the cart's link nobody has asked yet who buys.
    if (!getAppSelector(selectIndividualId)) {
      const [failure] = await lookUp();
      if (failure) throw failure;
    }
    const [error, answer] = await getCheckout(addressId);
    if (error && statusOfFailure(error) === CONFLICT) return undefined;
    if (error) throw error;
    const [priceError, prices] = await getAutopayPrices(answer.cart?.id);
    if (priceError) throw priceError;
    return { answer, autopaySummary: keep(answer, prices) };
  }

  function keep(answer: WbbCheckoutAnswer, prices: AutopayAnswer) {
    const dispatch = getAppDispatch();
    dispatch(setWbbCart({ cart: answer.cart }));
    if (getAppSelector(selectBoosterChoice) === undefined) {
      const items = answer.cart?.productOrderItem ?? [];
      dispatch(
        setIsBoosterSelected(
          items.some(({ productOffering }) => !!booster && productOffering?.id === booster.id),
        ),
      );
    }
    return handleBillingPrices(dispatch, prices);
  }

  return useFetchAll([load], [addressId]);
}
