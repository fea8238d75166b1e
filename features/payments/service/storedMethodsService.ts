import type { MethodUpdate, PaymentMethodsData } from "@quarvel/features/payments/model";
import { paymentRequest, postToPayments } from "./paymentRequest";

const IN_TIME = { timeout: 50_000 };

export const getPaymentMethodsData = (selectedAcct: string) =>
  paymentRequest<Partial<PaymentMethodsData>>("paymentMethods", {
    queryParams: { selectedAcct },
    ...IN_TIME,
  });

export const deletePaymentMethodData = (method: { selectedAcct: string; paymentMethodId: string }) =>
  postToPayments<object>("deleteMethod", method, IN_TIME);

export const editPaymentMethodData = (update: MethodUpdate) =>
  postToPayments<object>("updateMethod", update, { ...IN_TIME, needsPayload: true });

/** A stored card goes by its name alone; only one that is not stored goes with its details. */
export const addUpdateCardOnFile = (
  accountNumber: string,
  tncId: string | undefined,
  customerAgreement: string | undefined,
  card: object | undefined,
  profileName?: string,
) =>
  postToPayments<{ securityCardOnFileData?: object }>("addUpdateSecurityCardOnFile", {
    accountNumber,
    tncId,
    customerAgreement,
    paymentMethod: profileName ? { profileName } : { ...card },
  });
