import { prodUrl, settings } from "@quarvel/core/config";
import { isOnOriginOf, parseWebAddress } from "@quarvel/core/utils/urls";
import type { LinkDescriptor } from "@quarvel/frame/navigation/links";
import { isCarrierAddress, SPANISH_PATH, withoutQuery } from "@quarvel/frame/web/address";

/** A repeated name gives a list, a name without value nothing. */
type LinkQuery = Record<string, string | string[] | undefined>;

export interface ParsedLink {
  /** Without the query. */
  url: string;
  query: LinkQuery;
}

export function parseLink(link: string): ParsedLink {
  const names = new URLSearchParams(parseWebAddress(link)?.search);
  const query = Object.fromEntries(
    [...new Set(names.keys())].map((name) => {
      const values = names.getAll(name);
      return [name, values.length > 1 ? values : values[0] || undefined];
    }),
  );
  return { url: withoutQuery(link), query };
}

export const textOf = (value: LinkQuery[string]) => (Array.isArray(value) ? value[0] : value);

/** Links ask for a signed-in customer unless they say otherwise. */
export function requiresAuthOf({ requiresAuth }: LinkQuery): boolean {
  const text = textOf(requiresAuth);
  return text === undefined || text.toLowerCase() === "true";
}

/** "Your internet bill is due" leads to that account's page, whichever the customer looked at last. */
export function accountNamedIn(link: string): LinkDescriptor["inFocus"] {
  const { query } = parseLink(link);
  const ban = textOf(query.ban) ?? textOf(query.accountNumber);
  const ctn = textOf(query.ctn);
  return ban || ctn ? { ban, ctn } : undefined;
}

/** A deep link as a log line may hold it: its parameters can be those of a sign-in. */
export function describeDeepLink(link: string): string {
  const { url, query } = parseLink(link);
  return query.action ? `${url}?action=${textOf(query.action)}` : url;
}

export const isOnMainSite = (link: string) => isCarrierAddress(link) && isOnOriginOf(link, prodUrl);
export const isOnMobileSite = (link: string) =>
  isCarrierAddress(link) && isOnOriginOf(link, settings.mobileSiteUrl);

/** A secure link to the host; a bare name stands for a host of the carrier's domain. */
export function isSecureLinkTo(host: string, link: string): boolean {
  const url = parseWebAddress(link);
  const wholeHost = host.includes(".") ? host : `${host}.${settings.webDomain}`;
  return url?.isSecure === true && (url.host === host || url.host === wholeHost);
}

const SPANISH_SEGMENT = new RegExp(`^${SPANISH_PATH}(?=/)`);

/** The path of the English page, also for its Spanish edition. */
export const pathOf = (link: string) => (parseWebAddress(link)?.pathname ?? "").replace(SPANISH_SEGMENT, "");

/** The app's own scheme names a path of the site: "myquarvel://acctmgmt/deeplink?action=chat". */
export const asSiteLink = (link: string) => link.replace(/^myquarvel:\/*/i, `${prodUrl}/`);
