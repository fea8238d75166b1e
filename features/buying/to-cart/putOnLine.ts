import { sessionValue } from "@quarvel/core/session";
import type { CartLine } from "@quarvel/features/cart";
import { lookInCart, readLines } from "./lookInCart";
import { type CartOutcome, type CartRequest, sendToCart } from "./sendToCart";

interface LineRequest<Payload, Added> extends CartRequest<Payload, Added> {
  losgId?: string;
  /** What the line's products show was added; nothing while they don't. Absent where they can't tell. */
  find?: (skuIds: string[]) => Added | undefined;
}

interface LostRequest<Added> extends Pick<LineRequest<never, Added>, "find"> {
  wish: string;
  outcome: CartOutcome<Added>;
  /** A cart that nobody can read holds up one press alone. */
  hasHeldUp?: boolean;
}

/** By step and line, the last request whose answer was lost. */
const lostRequests = sessionValue(() => new Map<string, LostRequest<unknown>>());

export const skusOnLine = (lines: CartLine[] | undefined, losgId: string | undefined): string[] | undefined =>
  lines?.find((line) => line.losgId === losgId)?.skuIds;

/**
 * Puts a step's choice onto a line of the cart. After a lost answer the cart is asked, and once more before the next
 * press sends the same: some carriers may count each request.
 */
export async function putOnLine<Payload, Added>({
  losgId,
  find: findNow,
  ...request
}: LineRequest<Payload, Added>): Promise<CartOutcome<Added>> {
  const step = `${request.path} ${losgId}`;
  const wish = JSON.stringify(request.body);
  const lost = lostRequests.value.get(step) as LostRequest<Added> | undefined;
  const isAgain = lost?.wish === wish;
  const find = isAgain ? lost.find : findNow;
  const findIn = (lines: CartLine[]) => find?.(skusOnLine(lines, losgId) ?? []);

  if (isAgain) {
    const [error, added] = await readLines(findIn)();
    if (error && !lost.hasHeldUp) {
      lost.hasHeldUp = true;
      return lost.outcome;
    }
    if (added !== undefined) {
      lostRequests.value.delete(step);
      return { kind: "added", added };
    }
  }
  const sent = await sendToCart(request);
  const outcome = find ? await lookInCart(sent, findIn) : sent;
  if (outcome.kind === "unknown" && find)
    lostRequests.value.set(step, { wish, outcome, find } as LostRequest<unknown>);
  if (outcome.kind === "added") lostRequests.value.delete(step);
  return outcome;
}
