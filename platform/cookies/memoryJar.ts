/*
 * Keeps cookies in one array per jar, held in the closure and gone with the process. A response
 * line is parsed and handed to `set`, which refuses a domain that the host is not within; `get`
 * picks by host, path, age and protocol.
 */
import { parseSetCookie } from "./setCookieLine";
import type { Cookie, CookieJar } from "./types";

interface KeptCookie extends Cookie {
  host: string;
  path: string;
}

/**
 * The dot keeps whole labels together: "a.shop.example" is within "shop.example", but
 * "myshop.example" is not.
 */
const isWithin = (host: string, domain: string) => host === domain || host.endsWith(`.${domain}`);

const isOnPath = (path: string, cookiePath: string) =>
  path === cookiePath || path.startsWith(cookiePath.endsWith("/") ? cookiePath : `${cookiePath}/`);

/** Keeps cookies by the browsers' rules for hosts, paths and ages until the app ends. */
export function createMemoryJar(): CookieJar {
  let kept: KeptCookie[] = [];

  const jar: CookieJar = {
    async setFromResponse(url, setCookie) {
      const cookie = parseSetCookie(setCookie);
      return cookie !== undefined && jar.set(url, cookie);
    },

    async set(url, cookie) {
      const host = new URL(url).hostname;
      if (cookie.domain && !isWithin(host, cookie.domain)) return false;
      const path = cookie.path ?? "/";
      // Name, host, domain and path together identify a cookie, so a new one replaces its twin.
      // One that has already expired is stored too: it pushes out the twin, and `get` then skips
      // it, which is how a server deletes a cookie.
      kept = kept.filter(
        (other) =>
          other.name !== cookie.name ||
          other.host !== host ||
          other.domain !== cookie.domain ||
          other.path !== path,
      );
      kept.push({ ...cookie, host, path });
      return true;
    },

    async get(url) {
      const { hostname, pathname, protocol } = new URL(url);
      // Expiry is compared as text, which follows time only while both sides have the UTC form of
      // `toISOString`.
      const now = new Date().toISOString();
      const fitting = kept.filter(
        ({ host, domain, path, expires, secure }) =>
          (domain ? isWithin(hostname, domain) : hostname === host) &&
          isOnPath(pathname, path) &&
          (!expires || expires > now) &&
          (!secure || protocol === "https:"),
      );
      return Object.fromEntries(fitting.map(({ name, value }) => [name, value]));
    },

    async clearAll() {
      kept = [];
      return true;
    },
  };
  return jar;
}
