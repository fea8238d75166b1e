/*
 * Gives sample params with which the stored-methods page can be opened.
 */
import type { ScreenSample } from "@quarvel/frame/navigation/screens";

export default [
  {
    screen: "selectPaymentMethodPage",
    params: { accountNumber: "004417285", flowID: "manage_payment_methods" },
  },
] satisfies ScreenSample[];
