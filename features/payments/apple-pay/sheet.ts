/*
 * Shows the Apple Pay sheet and reduces what comes of it to an Outcome, so that callers branch on
 * a value and need no catch. The app's flow and the web flow both go through
 * authorizeApplePayInternal, and the web flow also hands in a check that can refuse an
 * authorization. base64encode prepares the token for either of them.
 */
import { logger } from "@quarvel/core/logger";
import { getErrorMessage } from "@quarvel/core/utils/pure";
import {
  type ApplePayItem,
  type ApplePayMethod,
  type ApplePayResponse,
  applePay,
} from "@quarvel/platform/apple-pay";

export type Authorization = ApplePayResponse["details"];

/** Neither an error nor a value: the customer closed the sheet. */
export type Outcome<Value> = [error: Error, value: undefined] | [error: undefined, value: Value | undefined];

/**
 * The web flow recognises a refusal by comparing an error's message with this text.
 */
export const VALIDATION_ERROR = "Apple Pay response validation error";

export async function authorizeApplePayInternal(
  data: ApplePayMethod["data"],
  item: ApplePayItem,
  isAcceptable: (authorization: Authorization) => boolean = () => true,
): Promise<Outcome<Authorization>> {
  const id = `ApplePay${Date.now()}`;
  const method: ApplePayMethod = { supportedMethods: ["apple-pay"], data };
  logger.info(
    `Authorizing Apple Pay with request ID ${id}, method data: ${JSON.stringify(method)}, display item: ${JSON.stringify(item)}`,
  );
  try {
    const details = { id, displayItems: [item], total: { label: "Quarvel", amount: item.amount } };
    const response = await applePay.show([method], details, { requestBilling: true });
    logger.info("Apple Pay authorized");
    const isAccepted = isAcceptable(response.details);
    // Runs for a refusal as well, so the sheet is told how it ended before the caller gets its
    // answer.
    await response.complete(isAccepted ? "success" : "fail");
    return isAccepted ? [undefined, response.details] : [new Error(VALIDATION_ERROR), undefined];
  } catch (failure) {
    const message = getErrorMessage(failure);
    if (message === "AbortError") {
      logger.info("Apple Pay cancelled");
      return [undefined, undefined];
    }
    logger.error(`Apple Pay error: ${message}`);
    return [new Error(message), undefined];
  }
}

/** The token travels as its JSON in Base64. */
export function base64encode(token: unknown): string {
  // btoa takes no character above 255, so the text becomes UTF-8 bytes first and then one
  // character for each byte: ñ turns into the two bytes C3 B1.
  const bytes = new TextEncoder().encode(typeof token === "string" ? token : JSON.stringify(token));
  return btoa(Array.from(bytes, (byte) => String.fromCharCode(byte)).join(""));
}
