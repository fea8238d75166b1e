import { appConfig } from "@quarvel/core/config";
import { isOnOriginOf, parseWebAddress } from "@quarvel/core/utils/urls";
import type { QueryParams } from "./types";

/** The "//" after the scheme stays, and so does a query: what it holds is somebody's word. */
export const replaceUrlMultipleSlashWithSingleSlash = (url: string) =>
  url.replace(/^[^?#]*/, (address) => address.replace(/([^:])\/{2,}/g, "$1/"));

/** The absolute form of a base that may be relative to the site. */
export function buildBaseUrl(base: string, relativeTo: string): string {
  if (!base || !relativeTo) return "";
  return /^https?:\/\//.test(base) ? new URL(base).href : new URL(base, relativeTo).href;
}

/** Null stays: it says something, a missing value does not. */
export const removeUndefinedParams = <Params extends object>(params: Params): Partial<Params> =>
  Object.fromEntries(Object.entries(params).filter(([, value]) => value !== undefined)) as Partial<Params>;

/** Exactly one "/" between the two, however they are written. */
export function requestUrl(baseUrl: string, path = "", params: QueryParams = {}): string {
  const url = replaceUrlMultipleSlashWithSingleSlash(
    path && baseUrl ? `${baseUrl}/${path}` : baseUrl || path,
  );
  const query = Object.entries(removeUndefinedParams(params))
    .map(([name, value]) => `${encodeURIComponent(name)}=${encodeURIComponent(String(value))}`)
    .join("&");
  if (!query) return url;
  return `${url}${url.includes("?") ? "&" : "?"}${query}`;
}

export const isOnSite = (url: string) => isOnOriginOf(url, appConfig.brenlowBaseUrl);

/** Only these hosts learn who the customer is. */
const ownSites = () => [
  appConfig.brenlowBaseUrl,
  appConfig.norvoUrl,
  appConfig.featureFlagsUrl,
  appConfig.analyticsVisitorIdBaseUrl,
  appConfig.morvaskBaseUrl,
  appConfig.kobrixUrl,
];

export const isOwnHost = (url: string) => isOnOriginOf(url, ...ownSites());

export const ownOrigins = (): string[] => [
  ...new Set(ownSites().flatMap((site) => parseWebAddress(site)?.origin ?? [])),
];
