import { keepConfirmed, withConfirmed } from "@quarvel/core/sending";
import { type CartLine, type CartMetaData, completeCart } from "@quarvel/features/cart";
import { realTimeUpdateService, UpdateTriggers } from "@quarvel/frame/pages/real-time-updates";

const READING = "cart";

completeCart((cart) => withConfirmed(READING, cart));

/**
 * For a line that was just added, before the cart is read again. One that isn't listed yet hasn't been ordered: who took
 * it for that would add a second one. After two minutes, or once it was listed, a missing one has left.
 */
export function keepCartLine(line: CartLine): void {
  const has = ({ lines, itemsCount }: CartMetaData) =>
    lines ? lines.some(({ losgId }) => losgId === line.losgId) : itemsCount > 0;
  void keepConfirmed<CartMetaData>({
    thing: `cart line ${line.losgId}`,
    reading: READING,
    isMade: has,
    lay: (cart) =>
      has(cart)
        ? cart
        : { ...cart, itemsCount: cart.itemsCount + 1, lines: cart.lines && [...cart.lines, line] },
    // Pages of the cart are as old as the cart.
    askAgain: () => realTimeUpdateService.announceAgain(UpdateTriggers.CART_UPDATED),
  });
}
