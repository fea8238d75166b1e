/*
 * Holds the page's route name and params, and adds them to the navigation's Screens map so that
 * its types know them.
 */
import type { WebLink } from "@quarvel/features/payments/model";

export const BillHistoryScreenName = { BILL_HISTORY_PAGE: "billHistoryPage" } as const;

export interface BillHistoryParams {
  serviceName: string;
  accountNumber: string;
  viewAndDownloadBillsHandoff?: WebLink;
  billingSupportUrl?: string;
}

declare module "@quarvel/frame/navigation/screens" {
  interface Screens {
    billHistoryPage: BillHistoryParams;
  }
}
