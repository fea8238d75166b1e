/*
 * Sends the plan and the chosen extras to the server, puts the answered cart id into the store and
 * moves to the cart's page. `add` makes the request and lets `judgeAdd` turn the answer into an
 * outcome; `useAdd` gets it together with `goOn`, which navigates, and `tell`, which reports a
 * miss. If the purchase took the place of an earlier one, `tellOfMove` says so after fetching the
 * cart.
 */
import { QUERY_API_ROUTES } from "@quarvel/core/config/routes";
import { RefusedInside, refusalInside } from "@quarvel/core/network";
import { getAppSelector, useAppDispatch } from "@quarvel/core/store";
import {
  type CartOutcome,
  isCartFromBefore,
  judgeAdd,
  keepCartLine,
  tellMissedAdd,
  useAdd,
} from "@quarvel/features/buying/to-cart";
import { cartModule, selectCartLines } from "@quarvel/features/cart";
import {
  putFiberPurchaseIntoCart,
  selectFiberUserSessionCartId,
  selectFormerFiberCartId,
  useAddItemsMutation,
} from "@quarvel/features/fiber/flow";
import {
  type FiberAddonsPageState,
  type FiberCartAnswer,
  FiberStackScreenName,
} from "@quarvel/features/fiber/names";
import { showToastOfPage } from "@quarvel/frame/navigation/page-toast";
import { rootNavigation } from "@quarvel/frame/navigation/root";
import { useSkeletonUtils } from "@quarvel/frame/pages/skeleton-page/context";
import { ToastIconType } from "@quarvel/ui/library/toast";
import { chosenAddons } from "../choice";
import { text } from "../texts";

interface Added extends FiberCartAnswer {
  /** The purchase for another address whose place it took. */
  formerCartId?: string;
}

/** On the cart's page, and only if the cart agrees. */
async function tellOfMove(formerCartId: string, cartId = ""): Promise<void> {
  // Must come before the selector, which reads the store: without the fetch, the lines could still
  // be those from before the add.
  await cartModule.fetchCartMetaData();
  const lines = getAppSelector(selectCartLines);
  // With former id A and new id B, the lines [B] lead to the toast, while [A, B] do not, since A
  // was not replaced after all. Without any lines to check, nothing is claimed.
  if (!lines || isCartFromBefore(cartId) || lines.some(({ losgId }) => losgId === formerCartId)) return;
  showToastOfPage({
    title: text("fiberAddOns.moved"),
    text: text("fiberAddOns.movedText"),
    iconType: ToastIconType.INFO,
    showCloseButton: true,
  });
}

/** Sets the purchase for the address as the page shows it. Sent again after a lost answer, it is still one purchase. */
export function useAddItemsAndMoveToCart() {
  const { getSkeletonState } = useSkeletonUtils();
  const dispatch = useAppDispatch();
  const [addItems] = useAddItemsMutation();

  async function add(): Promise<CartOutcome<Added>> {
    // Read when sending, not when rendering, so the request carries the choice as it stands at the
    // press. The cast is unchecked: `selectedItems.plan` has to be set by then, as its id is read
    // below.
    const { addressId, selectedItems } = getSkeletonState() as unknown as FiberAddonsPageState;
    // Both ids are taken before the request, so they describe the cart as it was before this add.
    const formerCartId = getAppSelector(selectFormerFiberCartId);
    const formerIds = [formerCartId ?? "", getAppSelector(selectFiberUserSessionCartId)];
    const { data, error } = await addItems({
      path: QUERY_API_ROUTES.FIBER.addItems,
      addressId,
      planId: selectedItems.plan.id,
      addons: chosenAddons(selectedItems.addons).map(({ id }) => ({ id })),
      cartId: formerCartId,
    });
    // An answer can come without an error and still hold a refusal. Wrapping it lets `judgeAdd`
    // handle both alike; a real error goes first.
    const refusal = refusalInside(data);
    return judgeAdd(error ?? (refusal && new RefusedInside(refusal)), () => {
      dispatch(putFiberPurchaseIntoCart(data?.cartId));
      // Without a cart id in the answer, no line is kept, yet the outcome is still "added".
      if (data?.cartId) keepCartLine({ losgId: data.cartId, skuIds: [selectedItems.plan.id] }, formerIds);
      return { kind: "added", added: { ...data, formerCartId } };
    });
  }

  const { send, isSending } = useAdd({
    add,
    // Most gateways come by mail.
    goOn({ cartPageName = FiberStackScreenName.FIBER_CART_SELF_INSTALL, formerCartId, cartId }) {
      // The page changes without waiting for the cart. The notice comes later, and only where
      // there was a former purchase.
      rootNavigation.navigate(cartPageName);
      if (formerCartId) void tellOfMove(formerCartId, cartId);
    },
    tell: (missed) =>
      tellMissedAdd(missed, { title: text("fiberAddOns.cartNotOpened"), text: text("fiberAddOns.tryAgain") }),
  });
  return { addItemsAndMoveToCart: () => void send(), isSending };
}
