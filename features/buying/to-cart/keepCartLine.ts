import { dropConfirmed, isLagging, keepConfirmed, withConfirmed } from "@quarvel/core/sending";
import { type CartLine, type CartMetaData, completeCart } from "@quarvel/features/cart";
import { realTimeUpdateService, UpdateTriggers } from "@quarvel/frame/pages/real-time-updates";

const READING = "cart";

completeCart((cart) => withConfirmed(READING, cart));

const thingOf = (losgId: string) => `cart line ${losgId}`;

/** Whether the cart was from before a line that was added: it can't tell yet what has left for it. */
export const isCartFromBefore = (losgId: string): boolean => isLagging(thingOf(losgId));

/**
 * For a line that was just added, before the cart is read again. One that isn't listed yet hasn't been ordered: who took
 * it for that would add a second one. After two minutes, or once it was listed, a missing one has left. A lagging cart
 * may still list the former ones whose place the line has taken.
 */
export function keepCartLine(line: CartLine, formerIds: string[] = []): void {
  for (const id of formerIds) dropConfirmed(thingOf(id));
  const has = ({ lines, itemsCount }: CartMetaData) =>
    lines ? lines.some(({ losgId }) => losgId === line.losgId) : itemsCount > 0;
  void keepConfirmed<CartMetaData>({
    thing: thingOf(line.losgId),
    reading: READING,
    isMade: has,
    lay(cart) {
      if (has(cart)) return cart;
      const { itemsCount, lines = [] } = cart;
      const others = lines.filter(({ losgId }) => !formerIds.includes(losgId));
      return {
        ...cart,
        itemsCount: itemsCount - lines.length + others.length + 1,
        lines: cart.lines && [...others, line],
      };
    },
    // Pages of the cart are as old as the cart.
    askAgain: () => realTimeUpdateService.announceAgain(UpdateTriggers.CART_UPDATED),
  });
}
