import { appConfig } from "@quarvel/core/config";
import { isCurrentLanguageSpanish } from "@quarvel/core/i18n";
import { parseWebAddress } from "@quarvel/core/utils/urls";
import { RedirectionType } from "@quarvel/frame/web/types";
import { isSafeForIdentity } from "./hosts";

export const SPANISH_PATH = "/es-us";

// The older self-service pages have one address for all languages and are told the language.
const PATHS_WITHOUT_SEGMENT = new RegExp(`^(${SPANISH_PATH}|/myquarvel)(?=[/?#]|$)`);

/** The segment that leads to the Spanish page: none in another language or when the address has it already. */
export function getSpanishSegment(url: string): string {
  if (!isCurrentLanguageSpanish()) return "";
  const path = parseWebAddress(url)?.pathname ?? `/${url.replace(/^\//, "")}`;
  return PATHS_WITHOUT_SEGMENT.test(path) ? "" : SPANISH_PATH;
}

/** Puts the Spanish segment behind the host (and its port) of the site's own address. Short links have no such pages. */
export function withSpanishSegment(url: string): string {
  if (!isSafeForIdentity(url)) return url;
  return url.replace(/^(https?:\/\/[^/?#]+)/i, (origin) => origin + getSpanishSegment(url));
}

/** The absolute form of a site path for a kind of hand-off. */
export function concatDomainToRelativeUrl(url: string, kind: RedirectionType | undefined): string {
  if (url.startsWith("http")) return url;
  const slash = url && !url.startsWith("/") ? "/" : "";
  return baseOf(url, kind) + slash + url;
}

/** The address that a link's text stands for, in the one form that is checked and loaded; nothing for an odd one. */
export function absoluteAddressOf(url: string, kind: RedirectionType): string | undefined {
  return parseWebAddress(concatDomainToRelativeUrl(decodeURIIfNeeded(url), kind))?.href;
}

function baseOf(url: string, kind: RedirectionType | undefined): string {
  switch (kind) {
    case RedirectionType.AEM:
    case RedirectionType.CASPERY:
      return appConfig.norvoUrl;
    case RedirectionType.MFE:
    case RedirectionType.BRENLOW:
    case RedirectionType.OSKADEL:
      return appConfig.brenlowBaseUrl + getSpanishSegment(url);
    default:
      return "";
  }
}

/** Decodes an address that was taken percent-encoded out of another one's query. */
export function decodeURIIfNeeded(url: string): string {
  // "https%3A%2F%2F…" or "%2Facctmgmt…": the address itself is encoded, not only its parameters.
  if (!/^(https?%3A|native%3A|%2F)/i.test(url)) return url;
  try {
    return decodeURIComponent(url);
  } catch {
    return url;
  }
}
