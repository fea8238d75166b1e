import { featureFlagsManager } from "@quarvel/core/flags";
import { logger } from "@quarvel/core/logger";
import { getErrorMessage, TimeInMs, until } from "@quarvel/core/utils/pure";
import {
  isBillPaymentDeepLink,
  type LinkDescriptor,
  type LoadRequest,
  NATIVE_SCHEME,
} from "@quarvel/frame/navigation/links";
import { isLinkSupported, urlNavigationHandler } from "@quarvel/frame/navigation/url-handler";
import { isCarrierAddress } from "@quarvel/frame/web/address";
import { webService } from "@quarvel/frame/web/service";
import { open } from "@quarvel/platform/links";
import { createNavigationThrottle } from "./createNavigationThrottle";

export interface BrowserPage {
  link: LinkDescriptor | undefined;
  /** What the app itself has told the browser to load. */
  address: string | undefined;
  /** The page that is shown now. */
  shownUrl: string | undefined;
  load: (url: string) => void;
}

// Web views ask twice about some loads.
const isRepeated = createNavigationThrottle<[url: string]>(TimeInMs.SECOND);

/** Whether a page may load what it asks for. Links into the app open there instead. */
export function shouldStartLoadWithRequest(request: LoadRequest, page: BrowserPage): boolean {
  const { url, isTopFrame = true } = request;
  if (url === page.address) return true;
  if (isTopFrame && isTakenByApp(url, page)) return false;

  const { link } = page;
  const isAllowed = link?.onShouldStartLoadWithRequest?.(request) ?? true;
  if (!isAllowed) link?.onPostUrlBlock?.(url);
  return isAllowed;
}

function isTakenByApp(url: string, page: BrowserPage): boolean {
  if (url.startsWith(NATIVE_SCHEME)) {
    if (isCarrierAddress(page.shownUrl) && !isRepeated(url)) urlNavigationHandler.navigateToURI(url);
    return true;
  }
  if (isLinkSupported(url)) {
    if (!isRepeated(url)) openOutside(url);
    return true;
  }
  const isDeepLink = webService.validateNativeDeepLink(url) || isBillPaymentDeepLink(url);
  if (isDeepLink && featureFlagsManager.getFeatureFlag("SVC_CHECK_DEEP_LINK_INSIDE_WEBVIEW")) {
    if (!isRepeated(url)) openInApp(url, page);
    return true;
  }
  return (
    !featureFlagsManager.getFeatureFlag("SVC_STOP_HANDLING_NON_NATIVE_DEEP_LINKS_INSIDE_WEBVIEW") &&
    webService.handleAsDeepLink(url)
  );
}

async function openInApp(url: string, { load }: BrowserPage) {
  const [error, isHandled] = await until(webService.tryNewHandler(url));
  // The page's own load was stopped; nobody in the app wants the link, so it opens here after all.
  if (error || !isHandled) load(url);
}

async function openOutside(url: string) {
  const [error] = await until(open(url));
  if (error) logger.warn(`No app opens ${url.split(":", 1)[0]} links`, getErrorMessage(error));
}
