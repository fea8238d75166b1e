import { appConfig, prodUrl, settings } from "@quarvel/core/config";

const LEGACY_PAGE = "/myquarvel/native/deeplink.html";
const PAGE = "/acctmgmt/deeplink";

function parse(url: string): URL | undefined {
  try {
    return new URL(url);
  } catch {
    return undefined;
  }
}

/** Compares parsed origins: the beginning of a text can be shared by somebody else's host. */
const isAt = (url: URL, base: string) => parse(base)?.origin === url.origin;

export function isValidNewDeepLinkFormat(text: string): boolean {
  const url = parse(text);
  if (!url || !text.includes("action=")) return false;
  const isOnSite = [prodUrl, appConfig.brenlowBaseUrl].some((site) => isAt(url, site));
  return (isOnSite && url.pathname.startsWith(PAGE)) || isAt(url, settings.shortLinkUrl);
}

/** Whether a link that came from outside may steer the app. */
export function validateDeepLink(text: string | undefined): boolean {
  const url = parse(text?.toLowerCase() ?? "");
  if (!text || !url) return false;
  const isLegacy =
    isAt(url, settings.mobileSiteUrl) && url.pathname === LEGACY_PAGE && url.search.startsWith("?action=");
  return isLegacy || isValidNewDeepLinkFormat(text);
}
