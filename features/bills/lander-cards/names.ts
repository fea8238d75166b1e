/**
 * Holds names under which bill cards are registered, and adds the screen to the navigation types.
 */
export const HOME_BILL_AND_PAYMENT_SUMMARY_CARD = "HOME_BILL_AND_PAYMENT_SUMMARY_CARD";
export const HOME_BILL_AND_PAYMENT_AUTOPAY_CARD = "HOME_BILL_AND_PAYMENT_AUTOPAY_CARD";
export const ACCOUNT_LANDER_BILL_HISTORY_CARD = "ACCOUNT_LANDER_BILL_HISTORY_CARD";
export const ACCOUNT_LANDER_LINK_GROUP_CARD = "ACCOUNT_LANDER_LINK_GROUP_CARD";

/**
 * Params may be undefined as a whole, so readers need optional access.
 */
declare module "@quarvel/frame/navigation/screens" {
  interface Screens {
    MyQuarvelRnBillAndPaymentUnified: { accountNumber?: string } | undefined;
  }
}
