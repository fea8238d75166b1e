import { API_ROUTES } from "@quarvel/core/config";
import { ask } from "@quarvel/core/network";
import type { ServiceResult } from "@quarvel/core/utils/pure";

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

export async function getCartMetaData(): Promise<ServiceResult<CartMetaData>> {
  const [error, cart] = await ask<CartMetaData>(
    API_ROUTES.CART.azureCartMetaData,
    { timeout: TIMEOUT_MS },
    ({ itemsCount }) => typeof itemsCount === "number",
  );
  return error ? [error, undefined] : [undefined, withAdded(cart)];
}
