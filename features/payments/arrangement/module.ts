/*
 * Registers the payment arrangement flow as one root screen with its header hidden, whose
 * navigator is imported when load is called.
 */
import { register } from "@quarvel/frame/register";
import "./names";

export const PaymentArrangementModule = {
  init() {
    register.screen("PaymentArrangementFlowStack", {
      at: "root",
      load: () => import("./screens/PaymentArrangementStackNavigator"),
      header: () => ({ headerShown: false }),
    });
  },
};
