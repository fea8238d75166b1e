/*
 * Registers the flow's stack, with the screen names it holds, and the receiver of the bank link's
 * web messages. Both sit behind dynamic imports, so registering does not load them.
 */
import {
  AddPaymentMethodStackScreenName,
  BillAndPaymentStackScreenName,
} from "@quarvel/features/payments/model";
import { register } from "@quarvel/frame/register";
import { WebModules } from "@quarvel/frame/web/types";

export default {
  init() {
    register.screen(BillAndPaymentStackScreenName.ADD_PAYMENT_STACK_SCREEN, {
      at: "root",
      load: () => import("./screens/AddPaymentStackScreen"),
      holds: Object.values(AddPaymentMethodStackScreenName),
    });
    register.webMessage(WebModules.TRUSTLY, () => import("./bank-link/trustly").then((file) => file.trustly));
  },
};
