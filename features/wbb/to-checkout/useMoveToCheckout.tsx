import { API_EXPERIENCE } from "@quarvel/core/config/routes";
import { getAppDispatch, getAppSelector } from "@quarvel/core/store";
import { useNewest } from "@quarvel/core/utils/hooks";
import { sendToCart } from "@quarvel/features/buying/to-cart";
import { createStatusCode, sendSubmitCheckoutAnalyticsDataV3 } from "@quarvel/features/wbb/analytics";
import {
  getItemsToAddDtoV3,
  getRoutesWbb,
  MultipleVersionAPIs,
  selectIsBoosterSelected,
  setWbbCart,
  useCachedWbbFeed,
  validate,
  type WbbCartAnswer,
} from "@quarvel/features/wbb/feed";
import {
  type CheckoutNavigationSource,
  MoveToCheckoutLoadingState,
  WbbStackScreenName,
} from "@quarvel/features/wbb/names";
import { rootNavigation } from "@quarvel/frame/navigation/root";
import { useToastMessage } from "@quarvel/ui/library/toast";
import { type ReactNode, useState } from "react";

export interface MoveToCheckout {
  loadingState: MoveToCheckoutLoadingState;
  moveToCheckout: () => Promise<void>;
  /** What the page has to draw for it. */
  drawer?: ReactNode;
}

const { IDLE, LOADING, SUCCESS, FAILURE } = MoveToCheckoutLoadingState;

/**
 * Puts the offer, as it was chosen, into the cart and opens the checkout. The cart holds one for each address, so that
 * another press after a lost answer adds no second.
 */
export function useMoveToCheckout(source: CheckoutNavigationSource): MoveToCheckout {
  const feed = useNewest(useCachedWbbFeed((feed) => feed));
  const { showToastGeneralError } = useToastMessage();
  const [loadingState, setLoadingState] = useState<MoveToCheckoutLoadingState>(IDLE);

  async function moveToCheckout() {
    if (loadingState === LOADING) return;
    setLoadingState(LOADING);
    const isWithBooster = getAppSelector(selectIsBoosterSelected);
    const outcome = await sendToCart<WbbCartAnswer, WbbCartAnswer>({
      path: API_EXPERIENCE + getRoutesWbb(MultipleVersionAPIs.GET_ITEMS_V3),
      body: validate(getItemsToAddDtoV3(feed.current, isWithBooster)),
      read: (answer) =>
        answer?.cart ? { kind: "added", added: answer } : { kind: "unknown", reason: "NO_CART" },
    });
    const added = outcome.kind === "added" ? outcome.added : undefined;
    const statusCode = createStatusCode("error" in outcome ? outcome.error : !added);
    sendSubmitCheckoutAnalyticsDataV3(source, statusCode, !!added, isWithBooster, feed.current, added);
    if (!added) {
      setLoadingState(FAILURE);
      return showToastGeneralError();
    }
    getAppDispatch()(setWbbCart(added));
    setLoadingState(SUCCESS);
    rootNavigation.navigate(WbbStackScreenName.WBB_CHECKOUT);
  }

  return { loadingState, moveToCheckout };
}
