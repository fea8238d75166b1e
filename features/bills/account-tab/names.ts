/*
 * Holds the names of the feature's cards and screens, and adds the screens to the frame's
 * navigation types. The values in BillDetailsScreenName have to equal the keys in Screens, or the
 * names no longer match their params.
 */
import type { Nested } from "@quarvel/frame/navigation/screens";

export const VOVOVAVAZ_HOME_BILL_AND_PAYMENT_INTRO_CARD = "VOVOVAVAZ_HOME_BILL_AND_PAYMENT_INTRO_CARD";
export const VOVOVAVAZ_HOME_BILL_AND_PAYMENT_CARD = "VOVOVAVAZ_HOME_BILL_AND_PAYMENT_CARD";
export const VOVOVAVAZ_BILL_DETAILS_CARD = "VOVOVAVAZ_BILL_DETAILS_CARD";

export const BillDetailsScreenName = {
  BILL_DETAILS_STACK: "billDetailsStack",
  BILL_DETAILS: "billDetails",
  VOVOVAVAZ_BILL_DETAILS: "vovOvavazBillDetails",
} as const;

export interface BillDetailsParams {
  accountNumber: string;
  serviceName: string;
}

/**
 * Both pages may be opened without params, which is why their readers use optional access.
 */
declare module "@quarvel/frame/navigation/screens" {
  interface Screens {
    billDetailsStack: Nested<"billDetails" | "vovOvavazBillDetails">;
    billDetails: BillDetailsParams | undefined;
    vovOvavazBillDetails: BillDetailsParams | undefined;
  }
}
