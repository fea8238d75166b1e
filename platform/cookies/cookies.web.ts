import { createMemoryJar } from "./memoryJar";
import { parseSetCookie } from "./setCookieLine";
import type { Cookie, CookieJar } from "./types";

/** For hosts whose cookies the browser keeps from us, and for runs without a browser. */
const others = createMemoryJar();

/** Cookies know hosts, not ports. */
function isOwnHost(url: string): boolean {
  return typeof document !== "undefined" && new URL(url, location.href).hostname === location.hostname;
}

function writeOwn({ name, value, domain, path = "/", expires }: Cookie) {
  const attributes = [`${name}=${value}`, `path=${path}`];
  // "localhost" and bare addresses are refused as a domain; without one the cookie is the host's.
  if (domain && domain !== location.hostname) attributes.push(`domain=${domain}`);
  if (expires) attributes.push(`expires=${new Date(expires).toUTCString()}`);
  if (location.protocol === "https:") attributes.push("secure");
  // biome-ignore lint/suspicious/noDocumentCookie: the newer cookie store is missing on plain http.
  document.cookie = attributes.join("; ");
}

function readOwn(): Record<string, string> {
  const pairs = document.cookie ? document.cookie.split("; ") : [];
  return Object.fromEntries(
    pairs.map((pair) => {
      const at = pair.indexOf("=");
      return [pair.slice(0, at), pair.slice(at + 1)];
    }),
  );
}

export const jar: CookieJar = {
  async setFromResponse(url, setCookie) {
    const cookie = parseSetCookie(setCookie);
    return cookie !== undefined && jar.set(url, cookie);
  },
  async set(url, cookie) {
    if (!isOwnHost(url)) return others.set(url, cookie);
    writeOwn(cookie);
    return true;
  },
  get: async (url) => (isOwnHost(url) ? readOwn() : others.get(url)),
  async clearAll() {
    if (typeof document !== "undefined") {
      const parents = location.hostname.split(".").map((_, at, labels) => labels.slice(at).join("."));
      for (const name of Object.keys(readOwn())) {
        for (const domain of parents)
          writeOwn({ name, value: "", domain, expires: new Date(0).toISOString() });
      }
    }
    return others.clearAll();
  },
};

export function createCookieJar(): CookieJar {
  return jar;
}
