import { register } from "@quarvel/frame/register";
import "./names";

export const MakePaymentModule = {
  init() {
    register.screen("oneClickPaymentHome", {
      at: "root",
      load: () => import("./PaymentStack"),
      holds: ["makePayment", "oneClickPaymentLandingPage", "makePaymentConfirmation"],
    });
    register.overlay(() => import("./status/LastPaymentDetails"), { signedInOnly: true });
  },
};
