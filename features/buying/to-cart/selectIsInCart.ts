import { selectCartItemsCount, selectCartLines } from "@quarvel/features/cart";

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
