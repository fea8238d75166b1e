import { QUERY_API_ROUTES } from "@quarvel/core/config/routes";
import { useAppDispatch } from "@quarvel/core/store";
import { type CartOutcome, judgeAdd, tellMissedAdd, useAdd } from "@quarvel/features/buying/to-cart";
import { putFiberPurchaseIntoCart, useAddItemsMutation } from "@quarvel/features/fiber/flow";
import {
  type FiberAddonsPageState,
  type FiberCartAnswer,
  FiberStackScreenName,
} from "@quarvel/features/fiber/names";
import { rootNavigation } from "@quarvel/frame/navigation/root";
import { useSkeletonUtils } from "@quarvel/frame/pages/skeleton-page/context";
import { chosenAddons } from "../choice";
import { text } from "../texts";

/** Sets the purchase for the address as the page shows it. Sent again after a lost answer, it is still one purchase. */
export function useAddItemsAndMoveToCart() {
  const { getSkeletonState } = useSkeletonUtils();
  const dispatch = useAppDispatch();
  const [addItems] = useAddItemsMutation();

  async function add(): Promise<CartOutcome<FiberCartAnswer>> {
    const { addressId, selectedItems } = getSkeletonState() as unknown as FiberAddonsPageState;
    const { data, error } = await addItems({
      path: QUERY_API_ROUTES.FIBER.addItems,
      addressId,
      planId: selectedItems.plan.id,
      addons: chosenAddons(selectedItems.addons).map(({ id }) => ({ id })),
    });
    return judgeAdd(error, () => {
      dispatch(putFiberPurchaseIntoCart(data?.cartId));
      return { kind: "added", added: data ?? {} };
    });
  }

  const { send, isSending } = useAdd({
    add,
    // Most gateways come by mail.
    goOn: ({ cartPageName = FiberStackScreenName.FIBER_CART_SELF_INSTALL }) =>
      rootNavigation.navigate(cartPageName),
    tell: (missed) =>
      tellMissedAdd(missed, { title: text("fiberAddOns.cartNotOpened"), text: text("fiberAddOns.tryAgain") }),
  });
  return { addItemsAndMoveToCart: () => void send(), isSending };
}
