import { featureFlagsManager } from "@quarvel/core/flags";
import { translate } from "@quarvel/core/i18n";
import { TimeInMs, until } from "@quarvel/core/utils/pure";
import { leadsToService, parseWebAddress } from "@quarvel/core/utils/urls";
import {
  isBillPaymentDeepLink,
  type LinkDescriptor,
  type LoadRequest,
  NATIVE_SCHEME,
} from "@quarvel/frame/navigation/links";
import { isLinkSupported, urlNavigationHandler } from "@quarvel/frame/navigation/url-handler";
import { isCarrierAddress, withoutQuery } from "@quarvel/frame/web/address";
import { webService } from "@quarvel/frame/web/service";
import { showAlert } from "@quarvel/platform/alert";
import { isIos } from "@quarvel/platform/device";
import { openOutside } from "@quarvel/ui/library/other-apps";
import { createNavigationThrottle } from "./createNavigationThrottle";
import { isPageFile } from "./pageFiles";
import "./texts";

interface BrowserPage {
  link: LinkDescriptor | undefined;
  /** What the app itself has told the browser to load. */
  address: string | undefined;
  /** The page that is shown now. */
  shownUrl: string | undefined;
  load: (url: string) => void;
  /** There while the browser has shown nothing: it would lead to the same place again whenever it came back in front. */
  close?: () => void;
  /** Takes a file that the page has made itself. */
  takeFile: (url: string) => void;
}

/** The other apps that a page may lead to: calls, messages, maps and the stores. */
const OTHER_APPS = /^(tel|sms|mailto|geo|maps|market|itms-appss?):/i;

/** Documents that a page has made itself, and the app's own text. */
const WITHOUT_HOST = /^(about|blob):/;

// Web views ask twice about some loads.
const isRepeated = createNavigationThrottle<[url: string]>(TimeInMs.SECOND);

/** Whether a page may load what it asks for. Links into the app open there instead. */
export function shouldStartLoadWithRequest(request: LoadRequest, page: BrowserPage): boolean {
  const { url, isTopFrame = true } = request;
  if (leadsToService(url)) return false;
  if (url === page.address) return true;
  if (isIos && isTopFrame && isPageFile(url)) {
    if (!isRepeated(url)) page.takeFile(url);
    return false;
  }
  if (isTopFrame && isTakenByApp(url, page)) return false;
  if (isTopFrame && !parseWebAddress(url) && !WITHOUT_HOST.test(url)) return false;

  const { link } = page;
  const isAllowed = link?.onShouldStartLoadWithRequest?.(request) ?? true;
  if (!isAllowed) link?.onPostUrlBlock?.(url);
  return isAllowed;
}

/** A page that is meant for a window of its own opens where the given `load` says. */
export function openWindow(url: string, page: BrowserPage): void {
  const address = parseWebAddress(url);
  if (isPageFile(url)) page.takeFile(url);
  else if (shouldStartLoadWithRequest({ url }, page) && address) page.load(address.href);
}

function isTakenByApp(url: string, page: BrowserPage): boolean {
  if (url.startsWith(NATIVE_SCHEME)) {
    if (isCarrierAddress(page.shownUrl) && !isRepeated(url)) {
      urlNavigationHandler.navigateToURI(url);
      page.close?.();
    }
    return true;
  }
  if (isLinkSupported(url)) {
    if (OTHER_APPS.test(url) && !isRepeated(url)) leaveFor(url, page);
    return true;
  }
  const isDeepLink = webService.validateNativeDeepLink(url) || isBillPaymentDeepLink(url);
  if (isDeepLink && featureFlagsManager.getFeatureFlag("SVC_CHECK_DEEP_LINK_INSIDE_WEBVIEW")) {
    if (!isRepeated(url)) openInApp(url, page);
    return true;
  }
  const isTaken =
    !featureFlagsManager.getFeatureFlag("SVC_STOP_HANDLING_NON_NATIVE_DEEP_LINKS_INSIDE_WEBVIEW") &&
    webService.handleAsDeepLink(url);
  if (isTaken) page.close?.();
  return isTaken;
}

async function openInApp(url: string, { load, close }: BrowserPage) {
  const [error, isHandled] = await until(webService.tryNewHandler(url));
  // The page's own load was stopped; nobody in the app wants the link, so it opens here after all.
  if (error || !isHandled) load(url);
  else close?.();
}

let isAsking = false;

/** Web views cannot tell a tap from a script's click, so the customer is asked. */
async function mayLeaveFor(url: string): Promise<boolean> {
  if (isAsking) return false;
  isAsking = true;
  const isAgreed = await showAlert({
    title: translate("inAppBrowser.otherApp.title"),
    message: withoutQuery(url),
    action: translate("inAppBrowser.otherApp.open"),
    dismiss: translate("inAppBrowser.otherApp.cancel"),
  });
  isAsking = false;
  return isAgreed;
}

async function leaveFor(url: string, { shownUrl, close }: BrowserPage) {
  if (isCarrierAddress(shownUrl) || (await mayLeaveFor(url))) await openOutside(url);
  close?.();
}
