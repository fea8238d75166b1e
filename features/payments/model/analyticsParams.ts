/** What the payment page's events say of the account. */
export interface MakePaymentAnalyticsParams {
  paymentAmountPastDue?: string;
  paymentAmountTotalCurrentDue?: string;
  paymentPastDueFlag?: boolean;
  /** The account had a stored method when the page opened. */
  paymentProfileStoredFlag?: boolean;
  /** A method was stored during this payment. */
  profileStoredFlag?: boolean;
  autoPayFlag?: boolean;
}
