import { getAppDispatch, getAppSelector } from "@quarvel/core/store";
import {
  buyNewDevicePDPActions,
  byodPDPActions,
  type CartItemId,
  forgetExtras,
  type LinePurchase,
  type LostAdd,
  selectByodPurchase,
  selectNewDevicePurchase,
} from "@quarvel/features/buying/choice";
import { CART_BYOD_CONFLICT_CLEAR_CART_STATUS } from "@quarvel/features/buying/names";
import { type CartLine, cartModule, selectCartItemsCount, selectCartLines } from "@quarvel/features/cart";
import { keepCartLine } from "./keepCartLine";
import { linesInCart, lookInCart, newLineIn } from "./lookInCart";
import { selectIsInCart } from "./selectIsInCart";
import { type CartOutcome, sendToCart } from "./sendToCart";

/** The reasons for which an answer is not a success. */
export const CartReason = {
  NO_LINE: "Error_add_to_cart_response_did_not_include_valid_losgIds",
  CONFLICT: "Error_add_to_cart_conflict",
  CART_NOT_READ: "Error_add_to_cart_earlier_add_unknown",
} as const;

interface AddLineAnswer {
  content?: { status?: string; cart?: { losgIds?: (string | number)[] } };
}

const purchases = {
  byod: { actions: byodPDPActions, select: selectByodPurchase },
  newDevice: { actions: buyNewDevicePDPActions, select: selectNewDevicePurchase },
};

interface LineToAdd {
  /** Whose cart line it is. */
  purchase: keyof typeof purchases;
  /** The product that the line will hold. */
  skuId: string;
  /** Of a phone that still needs a plan. */
  productKey?: string;
  path: string;
  /** With a line of the cart the request changes that one, without it adds another. */
  bodyFor: (line: CartItemId | undefined) => object;
}

/**
 * Adds a new line, or changes the one that the purchase has in the cart already, and answers with its id. The purchase
 * keeps it, also where its page closes behind the customer. After an add whose answer was lost, the cart is asked: what
 * it shows was added. Where it can't tell, the next add begins with that question.
 */
export async function addLineToCart({
  purchase,
  skuId,
  productKey,
  path,
  bodyFor,
}: LineToAdd): Promise<CartOutcome<string>> {
  const { actions, select } = purchases[purchase];
  const dispatch = getAppDispatch();
  const sender = getAppSelector(select);
  const found = await findLine(sender);
  if (!found) {
    keepLinesBefore(sender, (lost) => dispatch(actions.setLostAdd(lost, sender.id)));
    return { kind: "unknown", reason: CartReason.CART_NOT_READ };
  }
  const { line } = found;
  if (line) dispatch(actions.setCartItemId(line, sender.id));

  const linesBefore = line ? undefined : await linesInCart();
  const itemsBefore = getAppSelector(selectCartItemsCount);
  const toAdd: LostAdd | undefined = line ? undefined : { skuId, productKey, linesBefore, itemsBefore };
  const sent = await sendToCart({
    path,
    body: bodyFor(line),
    read(answer: AddLineAnswer | undefined) {
      const read = readLine(answer, line);
      if (read.kind === "added") keepCartLine({ losgId: read.added, skuIds: [skuId] });
      return read;
    },
  });
  const outcome = toAdd ? await lookInCart(sent, (lines) => newLineIn(lines, toAdd)?.losgId) : sent;
  if (outcome.kind === "added") {
    if (outcome.added !== line?.losgid) forgetExtras(outcome.added);
    const added = { losgid: outcome.added, skuId, phoneWithoutPlan: productKey };
    dispatch(actions.setCartItemId(added, sender.id));
  }
  dispatch(actions.setLostAdd(outcome.kind === "unknown" ? toAdd : undefined, sender.id));
  return outcome;
}

/** The purchase's line, if the cart has it; nothing where the cart may have one that nobody can name. */
async function findLine({ cartItemId, lostAdd }: LinePurchase): Promise<{ line?: CartItemId } | undefined> {
  if (!cartItemId && !lostAdd) return {};
  const isListed = ({ losgId }: CartLine) => losgId === cartItemId?.losgid;
  if (cartItemId && getAppSelector(selectCartLines)?.some(isListed)) return { line: cartItemId };

  await cartModule.fetchCartMetaData();
  // The customer may have taken it out on the site. Where nobody knows, a change of that line adds no other.
  const isGone = !cartItemId || getAppSelector(selectIsInCart(cartItemId.losgid)) === false;
  if (!isGone) return { line: cartItemId };
  return lostAdd ? lineOfLostAdd(lostAdd) : {};
}

/**
 * What the cart lists once it can be read again: this press can't tell whose line is there, the next one adds another.
 * Else no press would ever do so, and a double line shows in the cart.
 */
function keepLinesBefore({ lostAdd }: LinePurchase, keep: (lost: LostAdd) => void) {
  const linesBefore = getAppSelector(selectCartLines)?.map(({ losgId }) => losgId);
  if (lostAdd && linesBefore) keep({ ...lostAdd, linesBefore });
}

function lineOfLostAdd(lostAdd: LostAdd): { line?: CartItemId } | undefined {
  const lines = getAppSelector(selectCartLines);
  if (lines && lostAdd.linesBefore) {
    const line = newLineIn(lines, lostAdd);
    return { line: line && { losgid: line.losgId, skuId: lostAdd.skuId } };
  }
  const count = getAppSelector(selectCartItemsCount);
  const isFewEnough = count >= 0 && count <= Math.max(0, lostAdd.itemsBefore);
  const isElsewhere = lines?.every(({ skuIds }) => !skuIds.includes(lostAdd.skuId));
  return isFewEnough || isElsewhere ? {} : undefined;
}

function readLine({ content }: AddLineAnswer = {}, changed?: CartItemId): CartOutcome<string> {
  const isConflict = content?.status === CART_BYOD_CONFLICT_CLEAR_CART_STATUS;
  const lines = (content?.cart?.losgIds ?? []).map(String);
  // The answer lists the whole cart.
  const added = lines.find((id) => id === changed?.losgid) ?? highestLosgId(lines);
  if (!added) return { kind: isConflict ? "refused" : "unknown", reason: CartReason.NO_LINE };
  return isConflict ? { kind: "refused", reason: CartReason.CONFLICT } : { kind: "added", added };
}

/** The line that was added last: ids are counted up, whatever stands around the number. */
export function highestLosgId(ids: string[]): string | undefined {
  const numbered = ids.filter((id) => /\d/.test(id));
  return numbered.sort((one, other) => numberIn(other) - numberIn(one))[0];
}

const numberIn = (id: string) => Number(id.replace(/\D/g, ""));
