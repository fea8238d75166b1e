import { settings } from "@quarvel/core/config";
import { isInDomain, parseWebAddress } from "@quarvel/core/utils/urls";
import { isCarrierAddress } from "@quarvel/frame/web/address";
import { WebModules } from "@quarvel/frame/web/types";

/** Payment partners whose pages may speak to their own module, and to nothing else. */
const PARTNER_DOMAINS: Record<string, string[]> = {
  [WebModules.TRUSTLY]: settings.bankLink.domains,
  [WebModules.MASTER_CARD]: ["mastercard.com"],
};

/** How web views name a document that was handed to them as a text. */
const NO_ADDRESS = /^(about:.*|null)?$/;

/**
 * Messages sign customers out and start payments, so not every page in the browser may send them: the carrier's
 * may, and the document that the app itself has put into the browser, which has no address of its own.
 */
export function maySend(senderUrl: string | undefined, module: string, isOwnDocument: boolean): boolean {
  // The browser's own script tells of scrolling on every page, and it moves nothing but the browser's bars.
  if (module === WebModules.WEBVIEW_SCROLL_ANIMATION || isCarrierAddress(senderUrl)) return true;
  if (NO_ADDRESS.test(senderUrl ?? "")) return isOwnDocument;
  const sender = parseWebAddress(senderUrl);
  if (!sender?.isSecure || !Object.hasOwn(PARTNER_DOMAINS, module)) return false;
  return PARTNER_DOMAINS[module]!.some((domain) => isInDomain(sender, domain));
}
