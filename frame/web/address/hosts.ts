import { appConfig, settings } from "@quarvel/core/config";

export function parseUrl(url: string | undefined): URL | undefined {
  try {
    return new URL(url ?? "");
  } catch {
    return undefined;
  }
}

/** A page of the carrier itself: of its domain, or of the site that this build is set to. */
export function isCarrierAddress(url: string | undefined): boolean {
  const parsed = parseUrl(url);
  if (parsed?.protocol !== "https:" && parsed?.protocol !== "http:") return false;
  if (isHostOf(parsed.hostname, settings.webDomain)) return true;
  return [appConfig.brenlowBaseUrl, appConfig.norvoUrl].some((base) => parseUrl(base)?.host === parsed.host);
}

function isHostOf(hostname: string, domain: string): boolean {
  return hostname === domain || hostname.endsWith(`.${domain}`);
}

/** May carry the customer's identity: a carrier page that nobody on the way can read. */
export function isSafeForIdentity(url: string | undefined): boolean {
  if (!isCarrierAddress(url)) return false;
  // Test sites on a developer's machine have no certificate.
  return parseUrl(url)?.protocol === "https:" || !appConfig.isStoreBuild;
}

/** What of an address may be written down: neither query nor fragment, where tokens travel. */
export function withoutQuery(url = ""): string {
  return url.split(/[?#]/, 1)[0] ?? "";
}
