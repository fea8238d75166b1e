import { API_EXPERIENCE } from "@quarvel/core/config/routes";
import { getAppDispatch, getAppSelector } from "@quarvel/core/store";
import { useNewest } from "@quarvel/core/utils/hooks";
import { sendToCart } from "@quarvel/features/buying/to-cart";
import { createStatusCode, sendSubmitCheckoutAnalyticsDataV3 } from "@quarvel/features/wbb/analytics";
import { MissingInfoDrawer, showContactSaved } from "@quarvel/features/wbb/contact";
import {
  getItemsToAddDto,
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
  CheckoutNavigationSource,
  MissingInfoSuccessToastMsgs,
  MoveToCheckoutLoadingState,
  WbbAnalyticsPageIds,
  WbbStackScreenName,
} from "@quarvel/features/wbb/names";
import { rootNavigation } from "@quarvel/frame/navigation/root";
import { useToastMessage } from "@quarvel/ui/library/toast";
import { type ReactNode, useRef, useState } from "react";
import { useIdentity } from "./useIdentity";

interface MoveToCheckout {
  loadingState: MoveToCheckoutLoadingState;
  moveToCheckout: () => Promise<void>;
  /** What the page has to draw for it. */
  drawer?: ReactNode;
}

const { IDLE, LOADING, SUCCESS, FAILURE } = MoveToCheckoutLoadingState;
const { GET_ITEMS, GET_ITEMS_V3 } = MultipleVersionAPIs;

const PAGES = {
  [CheckoutNavigationSource.LETS_GO]: WbbAnalyticsPageIds.PDP,
  [CheckoutNavigationSource.CONTINUE]: WbbAnalyticsPageIds.Configuration,
};

/**
 * Asks for what is missing to reach the customer, puts the offer, as it was chosen, into the cart and opens the
 * checkout. The cart holds one for each address, so that another press after a lost answer adds no second.
 */
export function useMoveToCheckout(source: CheckoutNavigationSource): MoveToCheckout {
  const feed = useNewest(useCachedWbbFeed((feed) => feed));
  const { showToastGeneralError } = useToastMessage();
  const { identity, lookUp } = useIdentity();
  const [loadingState, setLoadingState] = useState<MoveToCheckoutLoadingState>(IDLE);
  const [isAsking, setIsAsking] = useState(false);
  // Not in the state: two presses can come before the next drawing.
  const isMoving = useRef(false);
  const page = useRef<string>(undefined);
  const isStillHere = () => rootNavigation.getCurrentRouteKey() === page.current;

  function end(state: MoveToCheckoutLoadingState) {
    isMoving.current = false;
    setLoadingState(state);
  }

  function fail() {
    end(FAILURE);
    showToastGeneralError();
  }

  async function moveToCheckout() {
    if (isMoving.current) return;
    isMoving.current = true;
    page.current = rootNavigation.getCurrentRouteKey();
    setLoadingState(LOADING);
    const missing = await lookUp();
    if (!isStillHere()) return end(FAILURE);
    if (!missing) return fail();
    if (missing === MissingInfoSuccessToastMsgs.NONE) return putIntoCart(GET_ITEMS_V3);
    setIsAsking(true);
  }

  async function putIntoCart(version: typeof GET_ITEMS | typeof GET_ITEMS_V3) {
    const isWithBooster = getAppSelector(selectIsBoosterSelected);
    // Who was registered a moment ago is named by the ids that this has given.
    const items = version === GET_ITEMS ? getItemsToAddDto : getItemsToAddDtoV3;
    const outcome = await sendToCart<WbbCartAnswer, WbbCartAnswer>({
      path: API_EXPERIENCE + getRoutesWbb(version),
      body: validate(items(feed.current, isWithBooster)),
      read: (answer) =>
        answer?.cart ? { kind: "added", added: answer } : { kind: "unknown", reason: "NO_CART" },
    });
    const added = outcome.kind === "added" ? outcome.added : undefined;
    const statusCode = createStatusCode("error" in outcome ? outcome.error : !added);
    sendSubmitCheckoutAnalyticsDataV3(source, statusCode, !!added, isWithBooster, feed.current, added);
    if (!added) return fail();
    getAppDispatch()(setWbbCart(added));
    end(SUCCESS);
    // Who has gone elsewhere meanwhile finds the offer in the cart.
    if (isStillHere()) rootNavigation.navigate(WbbStackScreenName.WBB_CHECKOUT);
  }

  const drawer = (
    <MissingInfoDrawer
      isVisible={isAsking}
      identity={identity}
      analyticsPageIdOriginator={PAGES[source]}
      onClose={() => {
        setIsAsking(false);
        end(FAILURE);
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
