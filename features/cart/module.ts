import { duringSession } from "@quarvel/core/session";
import { onReturn } from "@quarvel/core/store";
import { HeaderButtonsMap } from "@quarvel/frame/navigation/headers/registry";
import { realTimeUpdateService, UpdateTriggers } from "@quarvel/frame/pages/real-time-updates";
import { register } from "@quarvel/frame/register";

/** A sign-out closes the site's cart, which announces a change: the next customer's session must not follow it. */
const readCart = async () => (await duringSession(loadFetch()))();

const loadFetch = () => import("./cartModule").then((file) => file.cartModule.fetchCartMetaData);

export default {
  init() {
    register.headerButton(HeaderButtonsMap.CART, () => import("./CartButton"));
    register.atSignIn(loadFetch);
    // An order may have been finished on another device meanwhile, and its line be gone.
    onReturn(readCart);
    realTimeUpdateService.subscribeToInvokeRefresh(async (trigger) => {
      if (trigger === UpdateTriggers.CART_UPDATED) await readCart();
      if (trigger === UpdateTriggers.ORDER_OCCURRED)
        await (await duringSession(import("./followOrder"))).followOrder();
    });
  },
};
