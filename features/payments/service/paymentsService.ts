/*
 * Offers the calls for paying, adding a method, autopay, past payments and the bill document, each
 * as a thin layer over the shared request helpers. Changes go through postToPayments, where an
 * empty answer can be a success, and questions through getFromPayments or askPayments, where it is
 * a failure. Answers that list payment methods are also corrected on the way back, since the back
 * end may not yet show what the customer has just changed or deleted. Failures come back as the
 * first member of the result pair.
 */
import { featureFlagsManager } from "@quarvel/core/flags";
import type { RequestOptions } from "@quarvel/core/network";
import type { ServiceResult } from "@quarvel/core/utils/pure";
import {
  type AddMethodAnswer,
  type AddMethodRequest,
  type AddPaymentData,
  type Agreement,
  type AutoPayDiscount,
  BILL_PDF_TIMEOUT_MS,
  type LinkedAccount,
  type ManageAutoPayAnswer,
  type OneClickPaymentData,
  type PaymentAnswer,
  type PaymentHistoryAnswer,
  type PaymentSelection,
  type RewardOffer,
  type TenderTypePromotion,
} from "@quarvel/features/payments/model";
import { withAutopayChange, withAutopayWhenPaying, withChangedMethods } from "./confirmedChanges";
import { withAccount } from "./knownAccount";
import { withoutLeavingMethods } from "./leavingMethods";
import {
  askPayments,
  getFromPayments,
  PaymentRefusal,
  postToPayments,
  SERVICE_TIMEOUT_MS,
} from "./paymentRequest";

/**
 * For calls that should not wait for the client's own time-out. getFromPayments sets the same
 * limit itself.
 */
const IN_TIME = { timeout: SERVICE_TIMEOUT_MS };
/** What only reads is asked once more when nothing has come. */
const TWICE = { retryCount: 1 };

// Paying

export async function getOneClickPaymentData(
  selectedAcct: string,
  eligibilityCheck?: boolean,
): Promise<ServiceResult<OneClickPaymentData>> {
  const query = { selectedAcct, eligibilityCheck };
  // Taken before the request leaves, so that a slow answer counts as being as old as its question.
  const askedAt = Date.now();
  const answer = await getFromPayments<OneClickPaymentData>("oneClickPayment", query);
  // Both steps take and return a result pair, so a failed request passes through them and is
  // handled once, below.
  const [error, data] = withoutLeavingMethods(withChangedMethods(selectedAcct, "to pay by", answer));
  if (error) return [error, undefined];
  // The account is filled in first, so the autopay step gets data that already have their service.
  return [undefined, { ...withAutopayWhenPaying(selectedAcct, withAccount(data, selectedAcct)), askedAt }];
}

/**
 * Goes out as a change, because it is a POST without isChange. It passes no time-out, unlike the
 * calls with IN_TIME.
 */
export const sendPayment = (payment: object, onNoSession?: RequestOptions["onNoSession"]) =>
  postToPayments<PaymentAnswer>("oneClickPayment", payment, { needsPayload: true, onNoSession });

export const getPaymentEligibility = (request: object) =>
  askPayments<object>("getPaymentEligibility", request);

/**
 * TWICE is spread after the defaults of askPayments, so its retryCount of 1 replaces the 0 there.
 */
export const retrieveRewardsPointsData = (request: { totalAmount: string; rewardsToken: string }) =>
  askPayments<{ content?: RewardOffer }>("retrieveRewardsPoints", request, { ...IN_TIME, ...TWICE });

// Adding a method

export const getAddPaymentMethodData = () =>
  getFromPayments<AddPaymentData>("addPaymentMethod", {
    useNewStructure: featureFlagsManager.getFeatureFlag("SVC_SHOW_LINK_BANK_ACCOUNT_TRUSTLY"),
  });

/** Any other word leaves a method as taken: whoever reads that it was not adds it again. */
const SAYS_NO = /unsuccess|fail|declin|reject|refus|denied|invalid/i;

/**
 * A 200 can still mean no: the answer's status is read as well. "Declined" matches and becomes a
 * refusal with that word as its errorId, while "Successful" passes. The word list has "unsuccess"
 * so that "Unsuccessful" is not taken for a yes.
 */
export async function addPaymentMethod(
  method: AddMethodRequest,
  individualId = "",
): Promise<ServiceResult<AddMethodAnswer>> {
  const result = await postToPayments<AddMethodAnswer>("addPaymentMethod", method, {
    ...IN_TIME,
    customHeaders: { individualid: individualId },
  });
  // A failed request has no answer, so the status is blank here, matches nothing, and the original
  // error is returned.
  const status = result[1]?.status ?? "";
  return SAYS_NO.test(status) ? [new PaymentRefusal({ errorId: status }), undefined] : result;
}

export const getTrustlyRequestSignature = (accountNumber: string) =>
  askPayments<object>("trustlyRequestSignature", { accountNumber }, IN_TIME);

export const getTrustlyLimitedData = (accountIdentifier: string, pwmbTransactionUrl: string) =>
  askPayments<Partial<LinkedAccount>>(
    "getTrustlyPaymentData",
    { accountIdentifier, pwmbTransactionUrl },
    IN_TIME,
  );

// Autopay

export async function getManageAutoPayData(account: {
  selectedAcct: string;
  serviceName?: string;
}): Promise<ServiceResult<ManageAutoPayAnswer>> {
  const { selectedAcct } = account;
  // The date is the first ten characters of the ISO string with its dashes turned into slashes:
  // YYYY-MM-DD becomes YYYY/MM/DD.
  const result = await getFromPayments<ManageAutoPayAnswer>("manageAutoPayData", {
    ...account,
    // The back end wants the day in UTC, whatever the customer's is.
    clientCurrentDate: new Date().toISOString().slice(0, 10).replaceAll("-", "/"),
  });
  const [error, answer] = withChangedMethods(selectedAcct, "for AutoPay", result);
  if (error) return [error, undefined];
  // The filter for deleted methods comes last, so it also covers the list as the autopay step
  // leaves it.
  return withoutLeavingMethods([undefined, withAutopayChange(selectedAcct, answer)]);
}

export function setAutoPayValue(
  accountNumber: string,
  toggle: boolean,
  terms: Agreement | undefined,
  paymentMethod: PaymentSelection | undefined,
  instantAutopay?: boolean,
  termsAndConditionsCof?: Agreement,
) {
  // Picks two fields, so nothing else in the agreement is sent. Without terms the object is still
  // there, with both fields undefined.
  const termsAndConditions = { tncId: terms?.tncId, customerAgreement: terms?.customerAgreement };
  return postToPayments<ManageAutoPayAnswer>(
    "manageAutoPayData",
    { accountNumber, toggle, paymentMethod, termsAndConditions, instantAutopay, termsAndConditionsCof },
    IN_TIME,
  );
}

export const retrieveAutopayEligibility = (accountNumber: string) =>
  askPayments<{ isEligible?: boolean }>(
    "retrieveAutopayEligibility",
    { accountNumber },
    { ...IN_TIME, ...TWICE },
  );

export const getAutopayDiscount = (accountNumber: string) =>
  askPayments<{ discount?: AutoPayDiscount }>("autopayDiscount", { accountNumber }, TWICE);

/**
 * Leaving out the last argument asks as for an account that is not enrolled.
 */
export const getProductDetails = (mode: string, accountNumber: string, isAutoPayEnrolled = false) =>
  askPayments<{ promotions?: TenderTypePromotion[] }>(
    "getProductAvailability",
    { mode, accountNumber, isAutoPayEnrolled },
    TWICE,
  );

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
  askPayments<BillPdf>("billPdf", statement, { timeout: BILL_PDF_TIMEOUT_MS, ...TWICE });
