/*
 * Presents the Apple Pay sheet for a payment made in the app and turns the customer's
 * authorization into the data the payment sends. authorizeApplePay picks the merchant, runs the
 * sheet inside duringSession and hands a success to composeApplePayData. An error comes back in
 * the outcome's first place, and a closed sheet leaves both places undefined.
 */
import { settings } from "@quarvel/core/config";
import { logger } from "@quarvel/core/logger";
import { duringSession } from "@quarvel/core/session";
import type { Amount } from "@quarvel/features/payments/model";
import { type Authorization, authorizeApplePayInternal, base64encode, type Outcome } from "./sheet";

/** What a payment sends under the key "applepay". */
export interface ApplePayData {
  paymentData: string;
  network?: string;
  cardHolderName: string;
  billingAddress: { zipCode?: string };
  merchantId: string;
}

const NETWORKS = ["visa", "mastercard", "amex", "discover"];

/** Has the customer allow a payment on the device. Nothing is charged by that. */
export async function authorizeApplePay(
  { serviceName = "", amount }: { serviceName?: string; amount: Amount },
  methodMerchantId?: string,
): Promise<Outcome<ApplePayData>> {
  // An empty text falls back to the app's merchant as well, which ?? would let through. The same
  // id goes to the sheet and into the returned data.
  const merchantId = methodMerchantId || settings.applePayMerchantId;
  logger.info("Presenting Apple Pay");
  const [error, authorization] = await duringSession(
    authorizeApplePayInternal(
      { merchantIdentifier: merchantId, supportedNetworks: NETWORKS, countryCode: "US", currencyCode: "USD" },
      { label: serviceName, amount: { currency: amount.currency ?? "USD", value: amount.amountDue } },
    ),
  );
  if (error) return [error, undefined];
  return [undefined, authorization && composeApplePayData(authorization, merchantId)];
}

/**
 * A contact without a name gives an empty cardHolderName. The filter drops a missing half, so a
 * given name alone yields "Jane" with no space after it.
 */
function composeApplePayData(authorization: Authorization, merchantId: string): ApplePayData {
  const { name, postalAddress } = authorization.billingContact ?? {};
  return {
    paymentData: base64encode(authorization.paymentData),
    network: authorization.paymentMethod.network,
    cardHolderName: [name?.givenName, name?.familyName].filter(Boolean).join(" "),
    billingAddress: { zipCode: postalAddress?.postalCode },
    merchantId,
  };
}
