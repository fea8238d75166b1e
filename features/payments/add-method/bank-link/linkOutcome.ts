/*
 * Translates the provider's status code into the payment status that analytics takes, and sends it
 * with an error if there is one. Each code that is reported needs its entry in the table.
 */
import { sendSignIntoBankSubmitEvent } from "@quarvel/features/payments/analytics";
import { PaymentStatus, TrustlyStatusCode } from "@quarvel/features/payments/model";

/** For a success that brings nothing. */
export const TrustlyErrorMessage = { EMPTY: "empty" } as const;

const REPORTED_STATUS = {
  [TrustlyStatusCode.SUCCESS_STATUS]: PaymentStatus.SUCCESSFUL,
  [TrustlyStatusCode.CANCEL_STATUS]: PaymentStatus.CANCELED,
  [TrustlyStatusCode.ERROR_STATUS]: PaymentStatus.ERROR,
};

/** Once for each link. */
export const reportLinkOutcome = (status: TrustlyStatusCode, error?: { message: string }): void =>
  sendSignIntoBankSubmitEvent(REPORTED_STATUS[status], error);
