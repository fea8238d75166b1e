/** An http or https address that browsers, both phones and the app all read as the same host. */
interface WebAddress {
  /** What to load, once the rest has been checked. */
  href: string;
  origin: string;
  isSecure: boolean;
  /** With its port, unless that is the usual one. */
  host: string;
  hostname: string;
  pathname: string;
  /** With its "?", or empty. */
  search: string;
}

// Backslashes, user names, blanks and encoded signs in a host are where readers of addresses disagree.
const WEB_ADDRESS = /^(https?):\/\/([\w.-]+|\[[\da-f:]+\])(?::(\d{1,5}))?(\/[^?#\\]*)?(\?[^#]*)?(#.*)?$/i;
const USUAL_PORTS: Record<string, number> = { http: 80, https: 443 };

/**
 * Reads an address whose host decides something; nothing for any other text. It does without `URL`, which mends odd
 * addresses instead of refusing them, and on phones in another way than in browsers.
 */
export function parseWebAddress(text: string | undefined): WebAddress | undefined {
  const match = WEB_ADDRESS.exec(text ?? "");
  if (!match) return undefined;
  const [, givenScheme = "", name = "", port, path = "", search = "", hash = ""] = match;
  const scheme = givenScheme.toLowerCase();
  const hostname = name.toLowerCase();
  const host = port && Number(port) !== USUAL_PORTS[scheme] ? `${hostname}:${Number(port)}` : hostname;
  const origin = `${scheme}://${host}`;
  const href = origin + path + search + hash;
  return { href, origin, isSecure: scheme === "https", host, hostname, pathname: path || "/", search };
}

/** Compares whole origins: the beginning of a text can be shared by somebody else's host. */
export function isOnOriginOf(url: string | undefined, ...sites: string[]): boolean {
  const origin = parseWebAddress(url)?.origin;
  return origin !== undefined && sites.some((site) => parseWebAddress(site)?.origin === origin);
}

export function isInDomain({ hostname }: WebAddress, domain: string): boolean {
  return hostname === domain || hostname.endsWith(`.${domain}`);
}
