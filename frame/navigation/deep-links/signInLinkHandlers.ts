import { appConfig } from "@quarvel/core/config";
import { logger } from "@quarvel/core/logger";
import { describeLink, type LinkDescriptor, LinkType, NativeUrl } from "@quarvel/frame/navigation/links";
import { urlNavigationHandler } from "@quarvel/frame/navigation/url-handler";
import type { ExternalLinkHandler } from "./handler";
import { isOnMainSite, isSecureLinkTo, pathOf } from "./parseLink";

const nativeDeepLink = (
  nativeUrl: NativeUrl,
  requiresAuth: boolean,
  originalUrl: string,
): LinkDescriptor => ({
  type: LinkType.NATIVE,
  url: nativeUrl,
  isDeepLink: true,
  requiresAuth,
  originalUrl,
});

/** The code that the web site shows to whoever wants to sign in there with the phone. */
export const QrLinksHandler: ExternalLinkHandler = {
  shouldHandleLink: (url) => isSecureLinkTo(appConfig.qrLinkDomain, url),
  handleLink: (url) => {
    const link = nativeDeepLink(NativeUrl.QR, false, url);
    logger.info(`handleNavigate handleQrLink : ${describeLink(link)}`);
    urlNavigationHandler.handleNavigate(link);
  },
};

/** Sent to the phone by the automatic answering service, so that the caller need not spell out a password. */
export const IvrLinksHandler: ExternalLinkHandler = {
  shouldHandleLink: (url) => isSecureLinkTo(appConfig.ivpPushNotificationDomain, url),
  handleLink: (url) => urlNavigationHandler.handleIvrLink(url),
};

/** The web site's sign-in page: in the app it is the signed-in customer's overview. */
export const NavigationToAoLoggedInHandler: ExternalLinkHandler = {
  shouldHandleLink: (url) => isOnMainSite(url) && /\/log-in|\/acctmgmt\/login/.test(pathOf(url)),
  handleLink: (url) =>
    urlNavigationHandler.handleNavigate(nativeDeepLink(NativeUrl.ACCOUNT_OVERVIEW, true, url)),
};
