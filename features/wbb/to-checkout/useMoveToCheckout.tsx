/*
 * Takes a customer from the offer to the checkout, for a page that names itself as the source. A
 * press looks up who buys; if nothing is missing the offer goes into the cart, otherwise a drawer
 * asks for it and the cart follows once it is saved. The cart's answer updates the store, the
 * analytics and the loading state, and then the checkout opens. The page must draw the returned
 * drawer, or a customer with missing details gets no further.
 */
import { API_EXPERIENCE } from "@quarvel/core/config/routes";
import { logger } from "@quarvel/core/logger";
import { isNotSent } from "@quarvel/core/network";
import { useSend } from "@quarvel/core/sending";
import { getAppDispatch, getAppSelector } from "@quarvel/core/store";
import { useNewest } from "@quarvel/core/utils/hooks";
import { getErrorMessage } from "@quarvel/core/utils/pure";
import { sendToCart, tellMissedAdd, useAdd } from "@quarvel/features/buying/to-cart";
import { createStatusCode, sendSubmitCheckoutAnalyticsDataV3 } from "@quarvel/features/wbb/analytics";
import { MissingInfoDrawer, showContactSaved } from "@quarvel/features/wbb/contact";
import {
  getItemsToAddDto,
  getItemsToAddDtoV3,
  getRoutesWbb,
  type ItemsToAddV3,
  MultipleVersionAPIs,
  selectIsBoosterSelected,
  setWbbCart,
  useCachedWbbFeed,
  validate,
  type WbbCartAnswer,
} from "@quarvel/features/wbb/feed";
import {
  CheckoutNavigationSource,
  MissingInfoSuccessToastMsgs,
  MoveToCheckoutLoadingState,
  WbbAnalyticsPageIds,
  WbbStackScreenName,
} from "@quarvel/features/wbb/names";
import { rootNavigation } from "@quarvel/frame/navigation/root";
import { useToastMessage } from "@quarvel/ui/library/toast";
import { useNavigation } from "@react-navigation/native";
import { type ReactNode, useState } from "react";
import { keepAddedCart } from "./addedCart";
import { useIdentity } from "./useIdentity";

interface MoveToCheckout {
  loadingState: MoveToCheckoutLoadingState;
  moveToCheckout: () => Promise<void>;
  /** What the page has to draw for it. */
  drawer?: ReactNode;
}

const { IDLE, LOADING, SUCCESS, FAILURE } = MoveToCheckoutLoadingState;
const { GET_ITEMS, GET_ITEMS_V3 } = MultipleVersionAPIs;

/**
 * Names the page for the drawer's analytics. A new source needs its entry here.
 */
const PAGES = {
  [CheckoutNavigationSource.LETS_GO]: WbbAnalyticsPageIds.PDP,
  [CheckoutNavigationSource.CONTINUE]: WbbAnalyticsPageIds.Configuration,
};

/**
 * Asks for what is missing to reach the customer, puts the offer, as it was chosen, into the cart and opens the
 * checkout. The cart holds one for each address, so that another press after a lost answer adds no second.
 */
export function useMoveToCheckout(source: CheckoutNavigationSource): MoveToCheckout {
  // Read through feed.current when the cart is filled, since the lookup and the drawer may have
  // taken a while since the press.
  const feed = useNewest(useCachedWbbFeed((feed) => feed));
  const navigation = useNavigation();
  const { showToastGeneralError } = useToastMessage();
  const { identity, lookUp } = useIdentity();
  const [loadingState, setLoadingState] = useState<MoveToCheckoutLoadingState>(IDLE);
  // Apart from loadingState, which stays at LOADING while the drawer is open.
  const [isAsking, setIsAsking] = useState(false);

  const { send: moveToCheckout } = useSend(
    () => {
      setLoadingState(LOADING);
      return lookUp();
    },
    {
      // Someone who left the page during the lookup gets neither a drawer nor a filled cart;
      // FAILURE ends the loading so that the page isn't stuck when they return.
      onSent(missing) {
        if (!navigation.isFocused()) setLoadingState(FAILURE);
        else if (missing === MissingInfoSuccessToastMsgs.NONE) void putIntoCart(GET_ITEMS_V3);
        else setIsAsking(true);
      },
      // A request that never went out is told as a missing connection, other errors as a general
      // one.
      onFailed(error) {
        setLoadingState(FAILURE);
        if (isNotSent(error)) tellMissedAdd({ kind: "refused", reason: "no connection", error });
        else showToastGeneralError();
      },
    },
  );

  // The version tells the two ways in apart: GET_ITEMS_V3 when the lookup found nothing missing,
  // GET_ITEMS after the drawer has saved. It picks both the shape of the items and the route,
  // which have to match.
  async function add(version: typeof GET_ITEMS | typeof GET_ITEMS_V3) {
    const isWithBooster = getAppSelector(selectIsBoosterSelected);
    // Whoever was registered a moment ago is named by the ids that this has given.
    const items = (version === GET_ITEMS ? getItemsToAddDto : getItemsToAddDtoV3)(
      feed.current,
      isWithBooster,
    );
    const outcome = await sendToCart<WbbCartAnswer, WbbCartAnswer>({
      path: API_EXPERIENCE + getRoutesWbb(version),
      body: checked(items),
      // An answer without a cart proves neither success nor refusal, so it counts as unknown.
      read: (answer) =>
        answer?.cart ? { kind: "added", added: answer } : { kind: "unknown", reason: "NO_CART" },
    });
    // Undefined for both refused and unknown. The store is left alone after a refusal, as the cart
    // hasn't changed, but emptied after an unknown outcome.
    const added = outcome.kind === "added" ? outcome.added : undefined;
    // An outcome that carries an error is coded by it; without one, true stands for a failed add
    // and false for a good one.
    const statusCode = createStatusCode("error" in outcome ? outcome.error : !added);
    sendSubmitCheckoutAnalyticsDataV3(source, statusCode, !!added, isWithBooster, feed.current, added);
    // Where nobody knows what the cart holds now, its former answer is wrong.
    if (outcome.kind !== "refused") getAppDispatch()(setWbbCart(added));
    if (added) {
      // Only after a cart's yes: after an unknown outcome isInCart must go on relying on the
      // checkout.
      keepAddedCart(feed.current.addressInfo?.addressId);
      setLoadingState(SUCCESS);
    }
    return outcome;
  }

  const { send: putIntoCart } = useAdd({
    add,
    goOn: () => rootNavigation.navigate(WbbStackScreenName.WBB_CHECKOUT),
    tell(missed) {
      setLoadingState(FAILURE);
      tellMissedAdd(missed);
    },
  });

  const drawer = (
    <MissingInfoDrawer
      isVisible={isAsking}
      identity={identity}
      analyticsPageIdOriginator={PAGES[source]}
      onClose={() => {
        // Closing without saving ends the attempt, and nothing is put into the cart.
        setIsAsking(false);
        setLoadingState(FAILURE);
      }}
      onSaved={(saved) => {
        setIsAsking(false);
        showContactSaved(saved);
        void putIntoCart(GET_ITEMS);
      }}
    />
  );

  return { loadingState, moveToCheckout, drawer };
}

/** An offer with something new in it may still be sold: the cart decides. */
function checked(items: ItemsToAddV3 | undefined): object {
  try {
    return validate(items);
  } catch (faults) {
    // The fault is logged and the unchecked items are sent as they are, or an empty object if
    // there are none.
    logger.error("The offer has items that the cart may refuse:", getErrorMessage(faults));
    return items ?? {};
  }
}
