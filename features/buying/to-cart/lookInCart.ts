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

/** What the cart has before an add; nothing where it can't be read, or tells only how many things it holds. */
export async function cartBefore(): Promise<CartLine[] | undefined> {
  if (!getAppSelector(selectCartLines)) await cartModule.fetchCartMetaData();
  return getAppSelector(selectCartLines);
}

export const linesInCart = async (): Promise<string[] | undefined> =>
  (await cartBefore())?.map(({ losgId }) => losgId);

/** The line that an add has made: it holds the product, and wasn't there before. */
export const newLineIn = (
  lines: CartLine[],
  { skuId, linesBefore }: { skuId: string; linesBefore?: string[] },
): CartLine | undefined =>
  linesBefore && lines.find(({ losgId, skuIds }) => !linesBefore.includes(losgId) && skuIds.includes(skuId));

export const readLines =
  <Found>(find: (lines: CartLine[]) => Found) =>
  async (): Promise<ServiceResult<Found>> => {
    await cartModule.fetchCartMetaData();
    const isRead = getAppSelector(selectCartItemsCount) >= 0;
    const lines = getAppSelector(selectCartLines) ?? [];
    return isRead ? [undefined, find(lines)] : [new Error("The cart was not read"), undefined];
  };
