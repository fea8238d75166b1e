/*
 * Takes a deep link from its raw address to navigation. `handleLink` validates the address, may
 * add a referrer, lets the subclass build the link, then reports it and navigates. A failed check
 * or a missing link ends the run early, with neither analytics nor navigation.
 */
import { featureFlagsManager } from "@quarvel/core/flags";
import { logger } from "@quarvel/core/logger";
import { validateDeepLink } from "@quarvel/core/utils/urls";
import { describeLink, type LinkDescriptor } from "@quarvel/frame/navigation/links";
import { urlNavigationHandler } from "@quarvel/frame/navigation/url-handler";
import { REFERRER_QUERY_PARAMETER_NAME, sendDeepLinkAnalytics } from "./deepLinkAnalytics";
import type { ExternalLinkHandler } from "./handler";
import { accountNamedIn, describeDeepLink, type ParsedLink, parseLink } from "./parseLink";
import { launchReferrer } from "./referrer";

/** The road that deep links share; each kind builds its own link. */
export abstract class DeepLinksHandlerBase implements ExternalLinkHandler {
  abstract shouldHandleLink(url: string): boolean | Promise<boolean>;
  /**
   * Gets the address with any added referrer, and its parsed form. Undefined means that there is
   * nowhere to go.
   */
  abstract buildNavigationLink(
    url: string,
    parsed: ParsedLink,
  ): LinkDescriptor | undefined | Promise<LinkDescriptor | undefined>;

  async handleLink(url: string): Promise<void> {
    logger.info(`DEEP LINKS:: handling deep links ${describeDeepLink(url)}`);
    if (!validateDeepLink(url)) {
      logger.info(`DEEP LINKS:: not deep link url: ${describeDeepLink(url)}`);
      return;
    }
    logger.info(`DEEP LINKS:: is deep link ${describeDeepLink(url)}`);
    // Done before parsing, so the added referrer is part of the query that subclasses see. One
    // that passes the query on as `pageParams` thereby brings it to analytics.
    const wholeUrl = featureFlagsManager.getFeatureFlag("SVC_ADD_REFERRER_FOR_DEEPLINKS")
      ? await withReferrer(url)
      : url;

    const link = await this.buildNavigationLink(wholeUrl, parseLink(wholeUrl));
    if (!link) {
      logger.warn(`DEEP LINKS:: no navigation link created for ${describeDeepLink(url)}`);
      return;
    }
    logger.info(`DEEP LINKS:: navigating to ${describeLink(link)}`);
    sendDeepLinkAnalytics(link);
    // The spread comes last, so an `inFocus` that the subclass has set wins over the account named
    // in the address.
    urlNavigationHandler.handleNavigate({ inFocus: accountNamedIn(url), ...link });
  }
}

/** Adds the site or app that the customer comes from, unless the link names it. */
async function withReferrer(url: string): Promise<string> {
  // A referrer in the link itself wins, and the launch referrer isn't asked for.
  if (parseLink(url).query[REFERRER_QUERY_PARAMETER_NAME]) return url;
  const referrer = await launchReferrer();
  // Encoded because a referrer may be an address itself, whose "&" or "=" would otherwise split
  // into further parameters.
  return referrer ? `${url}&${REFERRER_QUERY_PARAMETER_NAME}=${encodeURIComponent(referrer)}` : url;
}
