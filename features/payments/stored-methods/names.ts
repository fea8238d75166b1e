import type { LinkClickData } from "@quarvel/frame/navigation/root";

declare module "@quarvel/frame/navigation/screens" {
  interface Screens {
    managePaymentMethods: { accountNumber: string; linkClickData?: LinkClickData };
    editPaymentMethod: { accountNumber: string; paymentMethodId: string };
  }
}
