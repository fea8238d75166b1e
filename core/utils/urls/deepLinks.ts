import { appConfig, prodUrl, settings } from "@quarvel/core/config";
import { isOnOriginOf, parseWebAddress } from "./webAddress";

const LEGACY_PAGE = "/myquarvel/native/deeplink.html";
/** In either language. */
const PAGE = /^(\/es-us)?\/acctmgmt\/deeplink/;

export function isValidNewDeepLinkFormat(text: string): boolean {
  const url = parseWebAddress(text);
  if (!url || !text.includes("action=")) return false;
  const isOnSite = isOnOriginOf(text, prodUrl, appConfig.brenlowBaseUrl);
  return (isOnSite && PAGE.test(url.pathname)) || isOnOriginOf(text, settings.shortLinkUrl);
}

/** Whether a link that came from outside may steer the app. */
export function validateDeepLink(text: string | undefined): boolean {
  const url = parseWebAddress(text?.toLowerCase());
  if (!text || !url) return false;
  const isLegacy =
    isOnOriginOf(text, settings.mobileSiteUrl) &&
    url.pathname === LEGACY_PAGE &&
    /[?&]action=/.test(url.search);
  return isLegacy || isValidNewDeepLinkFormat(text);
}
