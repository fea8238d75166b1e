/*
 * Registers the handler for click-to-pay messages from web pages; its code is imported only when
 * needed.
 */
import { register } from "@quarvel/frame/register";
import { WebFuncName, WebModules } from "@quarvel/frame/web/types";

export default {
  init() {
    register.webMessage(
      WebModules.MASTER_CARD,
      () => import("./click-to-pay/webCheckout").then((file) => file.onCheckoutMessage),
      WebFuncName.CLICK_2_PAY,
    );
  },
};
