import { leadsToService, parseWebAddress } from "@quarvel/core/utils/urls";
import type { WebViewRequest } from "@quarvel/platform/web-view";

/** What becomes of an address that a mail asks for. Only the customer's press leads out of it. */
export function handleNavigateFromMailBodyWebView(
  { url, isClick, isTopFrame }: Pick<WebViewRequest, "url" | "isClick" | "isTopFrame">,
  { isLoaded }: { isLoaded: boolean },
): "load" | "leave" | "refuse" {
  if (isClick) return "leave";
  // The mail itself, the redirects on the way to it, and its frames.
  const isPartOfMail = !isLoaded || !isTopFrame;
  return isPartOfMail && parseWebAddress(url) && !leadsToService(url) ? "load" : "refuse";
}
