import { getAppSelector } from "@quarvel/core/store";
import { cartModule, selectCartItemsCount, selectCartLines } from "@quarvel/features/cart";

type StoreWithCart = Parameters<typeof selectCartLines>[0];

/**
 * Whether the cart holds a line; undefined where it could not be read. A cart that tells only how many things it holds
 * is believed to have the line until it is empty.
 */
export const selectIsInCart =
  (losgId: string | undefined) =>
  (state: StoreWithCart): boolean | undefined => {
    const lines = selectCartLines(state);
    if (lines) return lines.some((line) => line.losgId === losgId);
    const count = selectCartItemsCount(state);
    return count < 0 ? undefined : count > 0;
  };

/** Whether a line was ordered or removed on the site. The cart is read once more: it may only not have been since. */
export async function hasLeftCart(losgId: string): Promise<boolean> {
  const isGone = () => getAppSelector(selectIsInCart(losgId)) === false;
  if (isGone()) await cartModule.fetchCartMetaData();
  return isGone();
}
