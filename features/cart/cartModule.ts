import { logger } from "@quarvel/core/logger";
import { getErrorCode } from "@quarvel/core/network";
import { getCartMetaData } from "./cartService";
import { cartActions, cartDataDispatch } from "./state";

let lastRequest = 0;

/** Knows how many items the customer's web cart holds. */
export const cartModule = {
  /** Of two requests that overlap, the later one counts. */
  async fetchCartMetaData(): Promise<void> {
    const request = ++lastRequest;
    const [error, cart] = await getCartMetaData();
    if (error) logger.warn("fetchCartMetaData failed", getErrorCode(error, "CART"));
    if (request === lastRequest) cartDataDispatch(error ? cartActions.failed() : cartActions.loaded(cart));
  },
};
