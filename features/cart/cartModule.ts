import { logger } from "@quarvel/core/logger";
import { getErrorCode } from "@quarvel/core/network";
import { loginModule } from "@quarvel/frame/login/module";
import { LoginState } from "@quarvel/frame/login/types";
import { getCartMetaData } from "./cartService";
import { cartActions, cartDataDispatch, registerCartReducer } from "./cartSlice";

/** Knows how many items the customer's web cart holds. */
export const cartModule = {
  init(): void {
    registerCartReducer();
    loginModule.loginState$.subscribe((state) => {
      if (state === LoginState.LOGGED_OUT) cartDataDispatch(cartActions.forgotten());
    });
  },

  async fetchCartMetaData(): Promise<void> {
    const { userId } = loginModule.getCredentials();
    const [error, cart] = await getCartMetaData();
    // Another customer's cart by now.
    if (loginModule.getCredentials().userId !== userId) return;
    if (error) logger.warn("fetchCartMetaData failed", getErrorCode(error, "CART"));
    cartDataDispatch(error ? cartActions.failed() : cartActions.loaded(cart));
  },
};
