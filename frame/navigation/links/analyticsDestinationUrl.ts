/*
 * Picks the destination that analytics report for a link. Native addresses are looked up in a
 * table from the mobile config, URL links are joined to a domain by redirection type, and other
 * links get the caller's default.
 */
import { logger } from "@quarvel/core/logger";
import { mobileConfigManager } from "@quarvel/core/mobile-config";
import { concatDomainToRelativeUrl } from "@quarvel/frame/web/address";
import { defaultRedirectionType } from "@quarvel/frame/web/types";
import { type LinkDescriptor, LinkType } from "./linkDescriptor";

/** The destination that analytics report when the link is followed. */
export function getAnalyticsDestinationUrl(defaultUrl: string, link?: LinkDescriptor): string {
  if (!link?.url) return defaultUrl;
  if (link.type === LinkType.NATIVE) return webDestinationOf(link.url) ?? defaultUrl;
  if (link.type === LinkType.URL) {
    return concatDomainToRelativeUrl(link.url, link.redirectionType ?? defaultRedirectionType);
  }
  return defaultUrl;
}

function webDestinationOf(nativeUrl: string): string | undefined {
  const key = nativeUrl.split("?", 1)[0] ?? "";
  const destinations = mobileConfigManager.getConfigValue<Record<string, string>>(
    "nativeUriToLinkDestinationUrlMap",
  );
  const destination = destinations?.[key];
  if (!destination) {
    logger.warn(`getAnalyticsDestinationUrl: linkDestinationUrl is not found in nativeMap for url: ${key}`);
  }
  return destination;
}
