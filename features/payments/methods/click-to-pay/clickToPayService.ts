import type { ServiceResult } from "@quarvel/core/utils/pure";
import { parseWebAddress } from "@quarvel/core/utils/urls";
import { askPayments, paymentRequest } from "@quarvel/features/payments/service";

/** What the card network's checkout page is opened with. */
export interface CheckoutData {
  clickToPayBaseUrl: string;
  checkOutId: string;
  cartId: string;
  allowedCardTypes: string[];
}

/** The card that the customer chose at the network; a payment sends it unchanged, under the key "clicktopay". */
export interface ClickToPayCard {
  paymentToken?: string;
  shortCardNumber?: string;
}

export async function getToken(accountIdentifier: string): Promise<ServiceResult<CheckoutData>> {
  const [error, checkout] = await paymentRequest<CheckoutData>("clickToPayToken", {
    queryParams: { accountIdentifier },
  });
  if (checkout?.allowedCardTypes && parseWebAddress(checkout.clickToPayBaseUrl)) return [undefined, checkout];
  return [new Error(`Error occurred while getting click to pay token: ${error ?? "no checkout"}`), undefined];
}

export async function getClickToPayData(bodyParams: {
  accountIdentifier: string;
  transactionId: string;
}): Promise<ServiceResult<ClickToPayCard>> {
  const [error, card] = await askPayments<ClickToPayCard>("clickToPayData", bodyParams);
  return error
    ? [new Error(`Error occurred while getting click to pay data:: ${error}`), undefined]
    : [undefined, card];
}
