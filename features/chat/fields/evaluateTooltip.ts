/*
 * Picks one explanation for a field, in a fixed order: the caller's own picture, a stock picture
 * for that kind of field, the caller's text, or undefined.
 */
import { isBankAccountKey } from "./fieldChecks";

export type TooltipContent = { picture: string; height: number } | { text: string };

/** On the site. */
const PICTURES = "/brenlowassets/buy/images";

function pictureOf(type: string | undefined, key: string | undefined, uri: string, isAmex: boolean) {
  // Only a lower-case ending counts as a picture, so "/own.SVG" is treated as text.
  if (/\.(svg|png|jpe?g)$/.test(uri)) return uri;
  if (type === "creditCardNumber") return `${PICTURES}/creditcards%402x.png`;
  if (type === "textBox" && key === "routingNumber") return `${PICTURES}/bank_routing_number.png`;
  if (type === "textBox" && isBankAccountKey(key)) return `${PICTURES}/bank_account.png`;
  if (type === "securityCode") return `${PICTURES}/${isAmex ? "amex" : "visa"}_security%402x.png`;
  return undefined;
}

/** What explains a field. `uri` is a picture's address or the explanation itself. */
export function evaluateTooltip(
  type?: string,
  key?: string,
  uri = "",
  isAmex = false,
): TooltipContent | undefined {
  const picture = pictureOf(type, key, uri, isAmex);
  // The height goes by type alone: a card number's own picture is also given 30.
  if (picture) return { picture, height: type === "creditCardNumber" ? 30 : 100 };
  return uri ? { text: uri } : undefined;
}
