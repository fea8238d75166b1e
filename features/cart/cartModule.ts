import { logger } from "@quarvel/core/logger";
import { getErrorCode } from "@quarvel/core/network";
import { getCartMetaData } from "./cartService";
import { cartActions, cartDataDispatch } from "./state";

/** Knows how many items the customer's web cart holds. */
export const cartModule = {
  async fetchCartMetaData(): Promise<void> {
    const [error, cart] = await getCartMetaData();
    if (error) logger.warn("fetchCartMetaData failed", getErrorCode(error, "CART"));
    cartDataDispatch(error ? cartActions.failed() : cartActions.loaded(cart));
  },
};
