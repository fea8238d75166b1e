import { leadsToService, parseWebAddress } from "@quarvel/core/utils/urls";
import type { WebViewRequest } from "@quarvel/platform/web-view";

interface MailView {
  isLoaded: boolean;
  /** Android does not tell whether a click asked for an address. */
  wasJustTouched: boolean;
}

/** What becomes of an address that a mail asks for. Only the customer's press leads out of it. */
export function handleNavigateFromMailBodyWebView(
  { url, isClick, isTopFrame }: Pick<WebViewRequest, "url" | "isClick" | "isTopFrame">,
  { isLoaded, wasJustTouched }: MailView,
): "load" | "leave" | "refuse" {
  if (isClick || (isLoaded && isTopFrame && wasJustTouched)) return "leave";
  // The mail itself, the redirects on the way to it, and its frames.
  const isPartOfMail = !isLoaded || !isTopFrame;
  return isPartOfMail && parseWebAddress(url) && !leadsToService(url) ? "load" : "refuse";
}
