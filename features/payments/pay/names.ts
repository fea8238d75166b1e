import type { PaymentProfile } from "@quarvel/features/payments/model";
import type { Nested } from "@quarvel/frame/navigation/screens";

declare module "@quarvel/frame/navigation/screens" {
  interface Screens {
    oneClickPaymentHome: Nested<"makePayment" | "oneClickPaymentLandingPage" | "makePaymentConfirmation">;
    makePayment: { accountNumber?: string; allSetPaymentMethod?: PaymentProfile } | undefined;
    oneClickPaymentLandingPage: { accountNumber?: string } | undefined;
    makePaymentConfirmation: undefined;
  }
}
