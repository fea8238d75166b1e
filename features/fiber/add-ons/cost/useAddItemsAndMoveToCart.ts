import { QUERY_API_ROUTES } from "@quarvel/core/config/routes";
import { logger } from "@quarvel/core/logger";
import { getErrorCode, mayHaveArrived } from "@quarvel/core/network";
import { useSend } from "@quarvel/core/sending";
import { useAppDispatch } from "@quarvel/core/store";
import type { ServiceResult } from "@quarvel/core/utils/pure";
import { setFiberUserSessionCartId, useAddItemsMutation } from "@quarvel/features/fiber/flow";
import type { FiberAddonsPageState, FiberCartAnswer } from "@quarvel/features/fiber/names";
import { rootNavigation } from "@quarvel/frame/navigation/root";
import { realTimeUpdateService, UpdateTriggers } from "@quarvel/frame/pages/real-time-updates";
import { useSkeletonUtils } from "@quarvel/frame/pages/skeleton-page/context";
import { showToast, ToastIconType } from "@quarvel/ui/library/toast";
import { useNavigation } from "@react-navigation/native";
import { chosenAddons } from "../choice";
import { text } from "../texts";

const countCart = () => realTimeUpdateService.invokeRefresh(UpdateTriggers.CART_UPDATED);

/** Sets the purchase for the address as the page shows it. Sent again after a lost answer, it is still one purchase. */
export function useAddItemsAndMoveToCart() {
  const { getSkeletonState } = useSkeletonUtils();
  const dispatch = useAppDispatch();
  const navigation = useNavigation();
  const [addItems] = useAddItemsMutation();

  async function fillCart(): Promise<ServiceResult<FiberCartAnswer, unknown>> {
    const { addressId, selectedItems } = getSkeletonState() as unknown as FiberAddonsPageState;
    const { data, error } = await addItems({
      path: QUERY_API_ROUTES.FIBER.addItems,
      addressId,
      planId: selectedItems.plan.id,
      addons: chosenAddons(selectedItems.addons).map(({ id }) => ({ id })),
    });
    // A failure that was told elsewhere leaves neither.
    if (!data?.cartId) {
      if (mayHaveArrived(error)) await countCart();
      return [error ?? new Error("The cart did not say what is in it"), undefined];
    }
    dispatch(setFiberUserSessionCartId(data.cartId));
    await countCart();
    return [undefined, data];
  }

  const { send, isSending } = useSend(fillCart, {
    onSent({ cartPageName }) {
      // Not over an extra's details, which may have been opened meanwhile.
      if (navigation.isFocused()) rootNavigation.navigate(cartPageName);
    },
    onFailed(error) {
      logger.error("The fiber purchase did not reach the cart", getErrorCode(error, "FIBER"));
      showToast({
        // It may hold them all the same: the answer can be lost.
        title: text("fiberAddOns.cartNotOpened"),
        text: text("fiberAddOns.tryAgain"),
        iconType: ToastIconType.ERROR,
      });
    },
  });
  return { addItemsAndMoveToCart: () => void send(), isSending };
}
