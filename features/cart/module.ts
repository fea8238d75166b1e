import { duringSession } from "@quarvel/core/session";
import { HeaderButtonsMap } from "@quarvel/frame/navigation/headers/registry";
import { realTimeUpdateService, UpdateTriggers } from "@quarvel/frame/pages/real-time-updates";
import { register } from "@quarvel/frame/register";

const loadFetch = () => import("./cartModule").then((file) => file.cartModule.fetchCartMetaData);

export default {
  init() {
    register.headerButton(HeaderButtonsMap.CART, () => import("./CartButton"));
    register.atSignIn(loadFetch);
    // A sign-out closes the site's cart, which announces a change: the next customer's session must not follow it.
    realTimeUpdateService.subscribeToInvokeRefresh(async (trigger) => {
      if (trigger === UpdateTriggers.CART_UPDATED) await (await duringSession(loadFetch()))();
      if (trigger === UpdateTriggers.ORDER_OCCURRED)
        await (await duringSession(import("./followOrder"))).followOrder();
    });
  },
};
