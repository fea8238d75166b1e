/*
 * Reads, deletes and edits an account's stored payment methods, and puts a card on file. The list
 * is corrected by the customer's recent changes before it is returned, while deleting and editing
 * hand back the bare result. Putting a card on file also names a way to look whether it was done.
 */
import { sendOrLook } from "@quarvel/core/sending";
import type { ServiceResult } from "@quarvel/core/utils/pure";
import type { MethodUpdate, PaymentMethodsData } from "@quarvel/features/payments/model";
import { withChangedMethods } from "./confirmedChanges";
import { paymentRequest, postToPayments } from "./paymentRequest";
import { getOneClickPaymentData } from "./paymentsService";

const IN_TIME = { timeout: 50_000 };

/**
 * Calls paymentRequest directly to have the longer limit of 50 seconds instead of the 30 in
 * getFromPayments. Methods that wait for an undo are not filtered out here.
 */
export const getPaymentMethodsData = async (selectedAcct: string) =>
  withChangedMethods(
    selectedAcct,
    "stored",
    await paymentRequest<Partial<PaymentMethodsData>>("paymentMethods", {
      queryParams: { selectedAcct },
      ...IN_TIME,
    }),
  );

export const deletePaymentMethodData = (method: { selectedAcct: string; paymentMethodId: string }) =>
  postToPayments<object>("deleteMethod", method, IN_TIME);

export const editPaymentMethodData = (update: MethodUpdate) =>
  postToPayments<object>("updateMethod", update, { ...IN_TIME, needsPayload: true });

/**
 * For an account that has no card on file. A stored card goes by its name alone; only one that is not stored goes with
 * its details.
 */
export const addUpdateCardOnFile = (
  accountNumber: string,
  tncId: string | undefined,
  customerAgreement: string | undefined,
  card: object | undefined,
  profileName?: string,
): Promise<ServiceResult<object>> =>
  sendOrLook({
    name: { thing: `card on file of ${accountNumber}`, wish: profileName || "typed card" },
    send: () =>
      postToPayments<{ securityCardOnFileData?: object }>("addUpdateSecurityCardOnFile", {
        accountNumber,
        tncId,
        customerAgreement,
        paymentMethod: profileName ? { profileName } : { ...card },
      }),
    look: () => getOneClickPaymentData(accountNumber),
    // Judges by presence alone, which tells something only if the account had no card on file
    // before.
    isMade: ({ securityCardOnFileData }) => securityCardOnFileData !== undefined,
  });
