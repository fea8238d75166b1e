import { API_ROUTES } from "@quarvel/core/config";
import { ask } from "@quarvel/core/network";
import { duringSession, sessionValue } from "@quarvel/core/session";
import { type ServiceResult, until } from "@quarvel/core/utils/pure";
import { loginModule } from "@quarvel/frame/login/module";
import { refreshBrenlow } from "@quarvel/frame/login/sessions";

const TIMEOUT_MS = 10_000;

/** What one line, account or address gets. */
export interface CartLine {
  losgId: string;
  /** The products that it holds. */
  skuIds: string[];
}

export interface CartMetaData {
  itemsCount: number;
  lines?: CartLine[];
  /** Below the site's base URL. */
  cartSummaryPageURL?: string;
}

let withAdded = (cart: CartMetaData) => cart;

/** For who adds lines: the cart may not list them at once. It is read at the start, and that is loaded later. */
export function completeCart(complete: typeof withAdded): void {
  withAdded = complete;
}

/** As the site told it. One that could not be read leaves it as it is. */
const lastCount = sessionValue(() => 0);

export async function getCartMetaData(): Promise<ServiceResult<CartMetaData>> {
  const [error, cart] = await readOwnCart();
  if (error) return [error, undefined];
  lastCount.value = cart.itemsCount;
  return [undefined, withAdded(cart)];
}

/**
 * Guests have a cart, too: in a session that has ended, the customer's isn't refused, but empty. So that is taken for a
 * refusal first, and believed only where a session holds.
 */
async function readOwnCart(): Promise<ServiceResult<CartMetaData>> {
  const askedAt = Date.now();
  const answer = await readCart();
  const isSuddenlyEmpty = answer[1]?.itemsCount === 0 && lastCount.value > 0;
  if (!isSuddenlyEmpty || !loginModule.isLoggedIn()) return answer;
  if (await duringSession(hasSession(askedAt))) return readCart();
  return [new Error("The cart was read without a session"), undefined];
}

/** Has one that has ended renewed, as after any refusal. */
async function hasSession(askedAt: number): Promise<boolean> {
  const [, isAlive] = await until(refreshBrenlow.refresh());
  // Before the account's passcode a site may keep the session, but shows a guest's cart.
  if (isAlive && !loginModule.awaitsRenewal()) return true;
  return loginModule.sessionExpirationHandler.onRefusal(askedAt);
}

async function readCart(): Promise<ServiceResult<CartMetaData>> {
  const [error, cart] = await ask<Omit<CartMetaData, "itemsCount"> & { itemsCount: number | string }>(
    API_ROUTES.CART.azureCartMetaData,
    { timeout: TIMEOUT_MS },
    ({ itemsCount }) => typeof itemsCount === "number" || /^\d+$/.test(String(itemsCount)),
  );
  return error ? [error, undefined] : [undefined, { ...cart, itemsCount: Number(cart.itemsCount) }];
}
