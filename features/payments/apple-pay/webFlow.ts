/*
 * Answers Apple Pay requests from web pages, both the question of support and the payment sheet
 * itself. handleApplePayWebFlow lets answerTo choose the work by function name, awaits it inside
 * duringSession and passes the result to the page's callback. The functions below it report a
 * failure by throwing, and the one catch hands that to callForErrorCallbackIfExist. A closed or
 * refused sheet is no failure here but a normal answer with its own status code.
 */
import { logger } from "@quarvel/core/logger";
import { duringSession } from "@quarvel/core/session";
import { callForErrorCallbackIfExist, callPageFunction } from "@quarvel/frame/web/messages";
import { type InjectScript, WebFuncName, type WebMessage } from "@quarvel/frame/web/types";
import { applePay } from "@quarvel/platform/apple-pay";
import { authorizeApplePayInternal, base64encode, VALIDATION_ERROR } from "./sheet";
import { type FieldPatterns, validateBillingContact } from "./validateBillingContact";

const ApplePayStatusForWeb = { SUCCESS: 0, CANCELLED: 1, CANCELLED_WITH_VALIDATION_ERRORS: 2 } as const;

/** From the names of card types on web pages to those of the device. */
const networkNameMap = new Map([
  ["visa", "visa"],
  ["mastercard", "mastercard"],
  ["amex", "amex"],
  ["americanexpress", "amex"],
  ["discover", "discover"],
]);

/**
 * A cast gives the page's data this shape, so a missing list or missing amountDetails surfaces as
 * a throw where it is first used.
 */
interface WebRequest {
  supportedCardTypes: string[];
  merchantId: string;
  supportedNetworks: string[];
  countryCode: string;
  currencyCode: string;
  amountDetails: { label: string; amount: string };
  inputBillingAddress?: FieldPatterns;
}

/** Serves the pages of the web site. Whatever goes wrong, a malformed request too, ends in their error callback. */
export async function handleApplePayWebFlow(message: WebMessage, inject: InjectScript): Promise<void> {
  logger.info("handleApplePayWebFlow");
  try {
    // Comes before answerTo, so no sheet opens for a page that has named no callback for the
    // result.
    if (!message.callbackName) throw new Error("missing callback");
    callPageFunction(message.callbackName, await duringSession(answerTo(message)), inject);
  } catch (error) {
    callForErrorCallbackIfExist(message, inject, error);
  }
}

function answerTo({ functionName, data }: WebMessage): Promise<object> {
  const request = data as unknown as WebRequest;
  if (functionName === WebFuncName.CHECK_APPLE_PAY_SUPPORT) return checkApplePaySupport(request);
  if (functionName === WebFuncName.INVOKE_APPLE_PAY) return invokeApplePay(request);
  throw new Error(`unknown function: ${functionName}`);
}

async function checkApplePaySupport({ supportedCardTypes }: WebRequest) {
  logger.info("checkApplePaySupport called");
  // Card types without an entry are dropped: ["AmericanExpress", "JCB"] becomes ["amex"], and
  // ["JCB"] alone an empty list.
  const networks = supportedCardTypes.flatMap((type) => networkNameMap.get(type.toLowerCase()) ?? []);
  return {
    isSupported: await applePay.canMakePayments(),
    isSupportedCardFound: await applePay.canMakePaymentsUsingNetworks(networks),
  };
}

async function invokeApplePay(request: WebRequest) {
  logger.info("invokeApplePay called");
  logger.info("Presenting Apple Pay from Web");
  const { merchantId, countryCode, currencyCode, amountDetails } = request;
  const supportedNetworks = request.supportedNetworks.map((network) => network.toLowerCase());
  const [error, authorization] = await authorizeApplePayInternal(
    { merchantIdentifier: merchantId, supportedNetworks, countryCode, currencyCode },
    { label: amountDetails.label, amount: { currency: currencyCode, value: amountDetails.amount } },
    ({ billingContact }) => validateBillingContact(billingContact, request.inputBillingAddress),
  );
  // Has to come before the throw below, or a refused address would end in the error callback
  // instead of being answered with status 2.
  if (error?.message === VALIDATION_ERROR) {
    return { statusCode: ApplePayStatusForWeb.CANCELLED_WITH_VALIDATION_ERRORS };
  }
  if (error) throw error;
  if (!authorization) return { statusCode: ApplePayStatusForWeb.CANCELLED };

  const { paymentData, paymentMethod, transactionIdentifier, billingContact } = authorization;
  return {
    statusCode: ApplePayStatusForWeb.SUCCESS,
    paymentData: base64encode(paymentData),
    paymentMethod,
    transactionIdentifier,
    billingContact,
  };
}
