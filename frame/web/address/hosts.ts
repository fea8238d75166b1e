import { appConfig, settings } from "@quarvel/core/config";
import {
  isInDomain,
  isOnOriginOf,
  leadsToService,
  parseWebAddress,
  plainAddress,
} from "@quarvel/core/utils/urls";
import type { LinkDescriptor } from "@quarvel/frame/navigation/links";

const isOnConfiguredSite = (url: string | undefined) =>
  isOnOriginOf(url, appConfig.brenlowBaseUrl, appConfig.norvoUrl);

/** A site that leads on to "//evil.example" leads to another host, and browsers read a backslash as a slash. */
export const leadsElsewhere = (path = ""): boolean => /\/\/|\\/.test(plainAddress(path));

/** A page of the carrier itself: of its domain, or of the site that this build is set to. */
export function isCarrierAddress(url: string | undefined): boolean {
  const address = parseWebAddress(url);
  if (leadsElsewhere(address?.pathname)) return false;
  // Over plain HTTP anybody on the way can be the carrier. Test sites on a developer's machine have no certificate.
  if (!address || (appConfig.isStoreBuild && !address.isSecure)) return false;
  const isOnUsualPort = address.host === address.hostname;
  return (isOnUsualPort && isInDomain(address, settings.webDomain)) || isOnConfiguredSite(url);
}

/** May be given the customer's identity. The domain has other hosts too, some of them run by partners. */
export function isSafeForIdentity(url: string | undefined): boolean {
  return isCarrierAddress(url) && isOnConfiguredSite(url);
}

/** What of an address may be written down: neither query nor fragment, where tokens travel. */
export function withoutQuery(url = ""): string {
  return url.split(/[?#]/, 1)[0] ?? "";
}

/** Links, web pages and messages open pages. One that names a service opens nothing, and learns no token. */
export const opensService = ({ url, action, queryParams }: LinkDescriptor): boolean =>
  [url, action, queryParams].some(leadsToService);
