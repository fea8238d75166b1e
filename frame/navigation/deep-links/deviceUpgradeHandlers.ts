import { isBillPaymentDeepLink } from "@quarvel/frame/navigation/links";
import type { ExternalLinkHandler } from "./handler";
import { isOnMainSite, isOnMobileSite, pathOf } from "./parseLink";
import { WebViewDeepLinksHandler } from "./webViewDeepLinksHandler";

const pageLinks = new WebViewDeepLinksHandler();

/** A device's page in the site's phone shop, as search engines list it. */
const isUpgradeDeviceSeoLinkUrl = (url: string) =>
  isOnMainSite(url) && pathOf(url).startsWith("/buy/phones/");

/** The legacy deep-link page, whatever action it names. */
const isUpgradeDeviceDeepLinkUrl = (url: string) =>
  isOnMobileSite(url) && pathOf(url).toLowerCase() === "/myquarvel/native/deeplink.html" && url.includes("?");

export const DeviceUpgradeSeoLinkHandler: ExternalLinkHandler = {
  shouldHandleLink: isUpgradeDeviceSeoLinkUrl,
  handleLink: async (url) => (await import("./openUpgradeLink")).openSeoLink(url),
};

export const DeviceUpgradeDeepLinkHandler: ExternalLinkHandler = {
  // The page also carries bill payments and links to pages of the site, which have handlers of their own.
  shouldHandleLink: async (url) =>
    isUpgradeDeviceDeepLinkUrl(url) &&
    !isBillPaymentDeepLink(url) &&
    !(await pageLinks.shouldHandleLink(url)),
  handleLink: async (url) => (await import("./openUpgradeLink")).openDeepLink(url),
};
