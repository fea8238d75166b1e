import { getUrlParams, validateDeepLink } from "@quarvel/core/utils/urls";

const BILL_PAYMENT_ACTIONS = ["BillPayment", "billpayment"];

/** A deep link to the bill's payment; the two spellings are all that were ever sent out. */
export function isBillPaymentDeepLink(url: string): boolean {
  return validateDeepLink(url) && BILL_PAYMENT_ACTIONS.includes(getUrlParams(url).action ?? "");
}
