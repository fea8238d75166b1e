import { logger } from "@quarvel/core/logger";
import { getErrorCode } from "@quarvel/core/network";
import { getCartMetaData } from "./cartService";
import { cartActions, cartDataDispatch } from "./state";

let lastRequest = 0;
let newest = Promise.resolve();

/** Of two requests that overlap, the later one counts, and the earlier one is done with it. */
async function readCart(request: number): Promise<void> {
  const [error, cart] = await getCartMetaData();
  if (error) logger.warn("fetchCartMetaData failed", getErrorCode(error, "CART"));
  if (request !== lastRequest) return newest;
  cartDataDispatch(error ? cartActions.failed() : cartActions.loaded(cart));
}

/** Knows how many items the customer's web cart holds. */
export const cartModule = {
  fetchCartMetaData(): Promise<void> {
    newest = readCart(++lastRequest);
    return newest;
  },
};
