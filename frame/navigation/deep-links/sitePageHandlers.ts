import { parseWebAddress } from "@quarvel/core/utils/urls";
import { LinkType } from "@quarvel/frame/navigation/links";
import { urlNavigationHandler } from "@quarvel/frame/navigation/url-handler";
import { isCarrierAddress } from "@quarvel/frame/web/address";
import { RedirectionType } from "@quarvel/frame/web/types";
import { isWeb } from "@quarvel/platform/device";
import type { ExternalLinkHandler } from "./handler";
import { accountNamedIn, isOnMainSite, isOnMobileSite, parseLink, pathOf, textOf } from "./parseLink";

/** The parts of the site that search engines list. */
const LISTED_PAGES = /^\/(buy|deals|internet|plans|prepaid|stores|support|wireless)(\/|$)/;

export const SeoLinksHandler: ExternalLinkHandler = {
  shouldHandleLink: (url) => isOnMainSite(url) && LISTED_PAGES.test(pathOf(url)),
  async handleLink(url) {
    const { buildSeoUpgradeDeviceWebviewLink } = await import("./deviceUpgrade");
    openPage(await buildSeoUpgradeDeviceWebviewLink(url), url);
  },
};

/** Pages there have nothing to show to a guest. */
const CUSTOMERS_PAGES = "/acctmgmt/";

const SMART_BANNER_PATH = "/myquarvel/native/smartBanner.html";

/** The "Open in the app" strip over the mobile web site: it names the page that the customer was on. */
export const SmartBannerLinksHandler: ExternalLinkHandler = {
  shouldHandleLink: (url) => isOnMobileSite(url) && pathOf(url) === SMART_BANNER_PATH,
  handleLink: (url) => {
    const page = textOf(parseLink(url).query.url);
    // Anybody can write such a link, and the app's browser looks like the carrier's.
    if (page && isCarrierAddress(page)) openPage(page, url, pathOf(page).startsWith(CUSTOMERS_PAGES));
  },
};

/** A page that has no handler, such as one behind a short link or a push's. False for what isn't the carrier's. */
export function openSitePage(link: string): boolean {
  // Also capitals are an address: QR codes are smaller with them.
  const url = parseWebAddress(link)?.href;
  // In browsers the app's own address comes in at each start.
  if (!url || !isCarrierAddress(url) || (isWeb && url === globalThis.location?.href)) return false;
  openPage(url, link, pathOf(url).startsWith(CUSTOMERS_PAGES));
  return true;
}

/** The native router finds the app's own screen for the page, if there is one. */
function openPage(url: string, originalUrl: string, requiresAuth?: boolean) {
  // Else the site would ask a signed-in customer for their password.
  const signsIn = requiresAuth && isOnMainSite(url);
  urlNavigationHandler.handleNavigate({
    ...(signsIn
      ? { type: LinkType.URL, redirectionType: RedirectionType.BRENLOW }
      : { type: LinkType.STATIC_URL }),
    url,
    originalUrl,
    isDeepLink: true,
    requiresAuth,
    inFocus: accountNamedIn(url),
  });
}
