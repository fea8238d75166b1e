import { featureFlagsManager } from "@quarvel/core/flags";
import type {
  AddMethodAnswer,
  AddMethodRequest,
  AddPaymentData,
  Agreement,
  AutoPayDiscount,
  LinkedAccount,
  ManageAutoPayAnswer,
  OneClickPaymentData,
  PaymentAnswer,
  PaymentHistoryAnswer,
  PaymentSelection,
  RewardOffer,
  TenderTypePromotion,
} from "@quarvel/features/payments/model";
import { withoutLeavingMethods } from "./leavingMethods";
import { getFromPayments, postToPayments, SERVICE_TIMEOUT_MS } from "./paymentRequest";

const IN_TIME = { timeout: SERVICE_TIMEOUT_MS };
const BILL_PDF_TIMEOUT_MS = 40_000;

// Paying

export const getOneClickPaymentData = (selectedAcct: string, eligibilityCheck?: boolean) =>
  getFromPayments<OneClickPaymentData>("oneClickPayment", { selectedAcct, eligibilityCheck }).then(
    withoutLeavingMethods,
  );

export const sendPayment = (payment: object) => postToPayments<PaymentAnswer>("oneClickPayment", payment);

export const getPaymentEligibility = (request: object) =>
  postToPayments<object>("getPaymentEligibility", request);

export const retrieveRewardsPointsData = (request: { totalAmount: string; rewardsToken: string }) =>
  postToPayments<{ content?: RewardOffer }>("retrieveRewardsPoints", request, IN_TIME);

// Adding a method

export const getAddPaymentMethodData = () =>
  getFromPayments<AddPaymentData>("addPaymentMethod", {
    useNewStructure: featureFlagsManager.getFeatureFlag("SVC_SHOW_LINK_BANK_ACCOUNT_TRUSTLY"),
  });

export const addPaymentMethod = (method: AddMethodRequest, individualId?: string) =>
  postToPayments<AddMethodAnswer>("addPaymentMethod", method, {
    ...IN_TIME,
    customHeaders: { individualid: individualId ?? "" },
  });

export const getTrustlyRequestSignature = (accountNumber: string) =>
  postToPayments<object>("trustlyRequestSignature", { accountNumber }, IN_TIME);

export const getTrustlyLimitedData = (accountIdentifier: string, pwmbTransactionUrl: string) =>
  postToPayments<Partial<LinkedAccount>>(
    "getTrustlyPaymentData",
    { accountIdentifier, pwmbTransactionUrl },
    IN_TIME,
  );

// Autopay

export const getManageAutoPayData = (account: { selectedAcct: string; serviceName?: string }) =>
  getFromPayments<ManageAutoPayAnswer>("manageAutoPayData", {
    ...account,
    // The back end wants the day in UTC, whatever the customer's is.
    clientCurrentDate: new Date().toISOString().slice(0, 10).replaceAll("-", "/"),
  }).then(withoutLeavingMethods);

export function setAutoPayValue(
  accountNumber: string,
  toggle: boolean,
  terms: Agreement | undefined,
  paymentMethod: PaymentSelection | undefined,
  instantAutopay?: boolean,
  termsAndConditionsCof?: Agreement,
) {
  const termsAndConditions = { tncId: terms?.tncId, customerAgreement: terms?.customerAgreement };
  return postToPayments<ManageAutoPayAnswer>(
    "manageAutoPayData",
    { accountNumber, toggle, paymentMethod, termsAndConditions, instantAutopay, termsAndConditionsCof },
    IN_TIME,
  );
}

export const retrieveAutopayEligibility = (accountNumber: string) =>
  postToPayments<{ isEligible?: boolean }>("retrieveAutopayEligibility", { accountNumber }, IN_TIME);

export const getAutopayDiscount = (accountNumber: string) =>
  postToPayments<{ discount?: AutoPayDiscount }>("autopayDiscount", { accountNumber });

export const getProductDetails = (mode: string, accountNumber: string, isAutoPayEnrolled = false) =>
  postToPayments<{ promotions?: TenderTypePromotion[] }>("getProductAvailability", {
    mode,
    accountNumber,
    isAutoPayEnrolled,
  });

// Past payments

export const fetchPaymentHistoryData = (selectedAcct: string) =>
  getFromPayments<PaymentHistoryAnswer>("paymentHistory", { selectedAcct });

// The bill as a document

export interface BillPdfRequest {
  account: string;
  accountType: string;
  stmtIDStr: string;
  billingAccountId: string;
  /** "true" asks for the accessible version. */
  rudu: string;
}

export interface BillPdf {
  /** Base64 */
  pdfData?: string;
  ContentType?: string;
}

export const getBillPdf = (statement: BillPdfRequest) =>
  postToPayments<BillPdf>("billPdf", statement, { timeout: BILL_PDF_TIMEOUT_MS });
