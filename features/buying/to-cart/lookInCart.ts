import { hasEnded, lookUntil } from "@quarvel/core/sending";
import { getAppSelector } from "@quarvel/core/store";
import type { ServiceResult } from "@quarvel/core/utils/pure";
import { type CartLine, cartModule, selectCartItemsCount, selectCartLines } from "@quarvel/features/cart";
import type { CartOutcome } from "./sendToCart";

/** After a lost answer: what the cart shows was added. `find` answers with nothing while it isn't there. */
export async function lookInCart<Added>(
  outcome: CartOutcome<Added>,
  find: (lines: CartLine[]) => Added | undefined,
): Promise<CartOutcome<Added>> {
  if (outcome.kind !== "unknown") return outcome;
  const sight = await lookUntil<Added | undefined>(
    { look: readLines(find), isMade: (found) => found !== undefined },
    { isSettled: hasEnded(outcome.error) },
  );
  return sight.seen === undefined ? outcome : { kind: "added", added: sight.seen };
}

const readLines =
  <Found>(find: (lines: CartLine[]) => Found) =>
  async (): Promise<ServiceResult<Found>> => {
    await cartModule.fetchCartMetaData();
    const isRead = getAppSelector(selectCartItemsCount) >= 0;
    const lines = getAppSelector(selectCartLines) ?? [];
    return isRead ? [undefined, find(lines)] : [new Error("The cart was not read"), undefined];
  };
