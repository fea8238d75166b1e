import { leadsToService, leadsWithin, parseWebAddress, plainAddress } from "@quarvel/core/utils/urls";
import type { WebViewRequest } from "@quarvel/platform/web-view";

/**
 * What becomes of an address that a mail asks for. Only the customer's press leads out of it: a page that took its place
 * by itself would stand under the message's title.
 */
export function handleNavigateFromMailBodyWebView(
  { url, isClick, isTopFrame }: Pick<WebViewRequest, "url" | "isClick" | "isTopFrame">,
  mailAddress: string,
): "load" | "leave" | "refuse" {
  // Phones ask for a place in the mail, too.
  if (isTopFrame && leadsWithin(url, mailAddress)) return "load";
  if (isClick) return "leave";
  // Phones may write the same address with other signs encoded.
  if (isTopFrame) return plainAddress(url) === plainAddress(mailAddress) ? "load" : "refuse";
  return parseWebAddress(url) && !leadsToService(url) ? "load" : "refuse";
}
