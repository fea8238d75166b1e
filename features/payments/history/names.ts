import type { LinkClickData } from "@quarvel/frame/navigation/root";

export interface PaymentHistoryParams {
  accountNumber: string;
  /** The service's name. */
  headerTitle?: string;
  /** Of the classic page's way back. */
  linkClickData?: LinkClickData;
}

declare module "@quarvel/frame/navigation/screens" {
  interface Screens {
    PaymentHistoryPage: PaymentHistoryParams;
    PaymentHistoryPageZidarudu: PaymentHistoryParams;
  }
}
