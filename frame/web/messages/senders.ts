import { isCarrierAddress, parseUrl } from "@quarvel/frame/web/address";
import { WebModules } from "@quarvel/frame/web/types";

/** Payment partners whose pages may speak to their own module, and to nothing else. */
const PARTNER_DOMAINS: Record<string, string[]> = {
  [WebModules.TRUSTLY]: ["trustly.com"],
  [WebModules.MASTER_CARD]: ["mastercard.com"],
};

/**
 * Messages sign customers out and start payments, so not every page in the browser may send them: the carrier's
 * may, and the document that the app itself has put into the browser, which has no address of its own.
 */
export function maySend(senderUrl: string | undefined, module: string, isOwnDocument: boolean): boolean {
  // The browser's own script tells of scrolling on every page, and it moves nothing but the browser's bars.
  if (module === WebModules.WEBVIEW_SCROLL_ANIMATION || isCarrierAddress(senderUrl)) return true;
  const sender = parseUrl(senderUrl);
  if (!sender || sender.protocol === "about:") return isOwnDocument;
  if (sender.protocol !== "https:" || !Object.hasOwn(PARTNER_DOMAINS, module)) return false;
  return PARTNER_DOMAINS[module]!.some(
    (domain) => sender.hostname === domain || sender.hostname.endsWith(`.${domain}`),
  );
}
