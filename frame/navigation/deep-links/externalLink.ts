import { prodUrl } from "@quarvel/core/config";
import { logger } from "@quarvel/core/logger";
import { delay, getErrorMessage, TimeInMs, until } from "@quarvel/core/utils/pure";
import { addDeferredToUrl, extractDomainFromUrl, validateDeepLink } from "@quarvel/core/utils/urls";
import { NATIVE_SCHEME } from "@quarvel/frame/navigation/links";
import { forgetPageToLoad } from "@quarvel/frame/navigation/open-when-loaded";
import { urlNavigationHandler } from "@quarvel/frame/navigation/url-handler";
import { initialUrl, onUrl } from "@quarvel/platform/links";
import { followPushes } from "@quarvel/platform/push";
import { FullScreenLoaderService } from "@quarvel/ui/library/full-screen-loader";
import { getExternalLinkHandler } from "./handlerChain";
import { asSiteLink, describeDeepLink, parseLink } from "./parseLink";
import { openSitePage } from "./sitePageHandlers";
import { text } from "./texts";
import { WebViewDeepLinksHandler } from "./webViewDeepLinksHandler";

const pageLinks = new WebViewDeepLinksHandler();

const LONGEST_CHECK_MS = 5 * TimeInMs.SECOND;

/** Where links from outside the app come in. */
export const externalLink = {
  /** Called once by the start-up: follows the link or the push that started the app, and every later one. */
  async init(): Promise<void> {
    onUrl((url) => onceSessionIsChecked(() => externalLink.open(url)));
    followPushes((url) => onceSessionIsChecked(() => openFromPush(url)), text("pushes.name"));
    const first = await initialUrl();
    if (first) await externalLink.open(first);
  },

  /** A link that the operating system hands over. */
  async open(link: string): Promise<void> {
    const url = asSiteLink(link);
    const isDeferred = parseLink(url).query.deferred === "Y";
    const isHandled = await externalLink.tryNewHandler(
      validateDeepLink(url) ? addDeferredToUrl(url, isDeferred) : url,
    );
    // By the app's own scheme a bank's app comes back to the page that is open.
    if (!isHandled && !(url === link && openSitePage(link)))
      logger.info(`No handler takes the link ${describeDeepLink(url)}`);
  },

  /** False when no handler takes the link: the caller then goes its own way. */
  async tryNewHandler(url: string): Promise<boolean> {
    const handler = await getExternalLinkHandler(url);
    if (!handler) return false;
    const [error] = await until((async () => handler.handleLink(url))());
    if (error) logger.error(`Link ${describeDeepLink(url)} failed`, getErrorMessage(error));
    return true;
  },

  isDeeplinkUrl: (url: string): boolean => validateDeepLink(url),

  /** The road without the chain: a deep link opens the page of the site that it names, any other address itself. */
  async handleUrl(url: string): Promise<void> {
    if (await pageLinks.shouldHandleLink(url)) await pageLinks.handleLink(url);
    else urlNavigationHandler.navigateToURI(url);
  },
};

/** The link wakes the app: opened in a session that is just being renewed, its page would be closed again. */
async function onceSessionIsChecked(open: () => Promise<void>): Promise<void> {
  const session = urlNavigationHandler.connectedLogin?.sessionExpirationHandler;
  await Promise.race([session?.sessionCheckPromise, delay(LONGEST_CHECK_MS)]);
  // What was asked for before it neither opens over the link's page nor covers it until the answer comes.
  forgetPageToLoad();
  FullScreenLoaderService.hideLoader();
  await open();
}

/** Only the carrier sends pushes, so only they may name what belongs to no link from elsewhere, such as a login's approval. */
async function openFromPush(url: string): Promise<void> {
  if (!url.startsWith(NATIVE_SCHEME)) return externalLink.open(url.startsWith("/") ? prodUrl + url : url);
  const { CUSTOMERS_PLACES } = await import("./customersPlaces");
  const requiresAuth = CUSTOMERS_PLACES.includes(extractDomainFromUrl(url));
  urlNavigationHandler.navigateToURI({ url, requiresAuth });
}
