import type { PaymentProfile } from "@quarvel/features/payments/model";
import type { Nested } from "@quarvel/frame/navigation/screens";

export interface MakePaymentParams {
  accountNumber?: string;
  allSetPaymentMethod?: PaymentProfile;
  /** Differs for each opening, so that a page which is open already begins anew. */
  opening?: number;
}

declare module "@quarvel/frame/navigation/screens" {
  interface Screens {
    oneClickPaymentHome: Nested<"makePayment" | "oneClickPaymentLandingPage" | "makePaymentConfirmation">;
    makePayment: MakePaymentParams | undefined;
    oneClickPaymentLandingPage: { accountNumber?: string } | undefined;
    makePaymentConfirmation: undefined;
  }
}
