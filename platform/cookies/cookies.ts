import CookieManager from "@preeternal/react-native-cookie-manager";
import { createMemoryJar } from "./memoryJar";
import { splitAtFirst } from "./setCookieLine";
import type { CookieJar } from "./types";

/** Without a leading dot, iOS takes a domain as that one host. */
const withSubdomains = (domain: string | undefined) => domain?.replace(/^\.?/, ".");

export const jar: CookieJar = {
  setFromResponse: (url, setCookie) => CookieManager.setFromResponse(url, setCookie),
  set: (url, cookie) =>
    CookieManager.set(url, { path: "/", ...cookie, domain: withSubdomains(cookie.domain) }),
  // All in one text: asked for them one by one, Android gives none when a page has set one without a name.
  async get(url) {
    const cookies = (await CookieManager.getCookieHeader(url)).split(";");
    const pairs = cookies.map((cookie) => splitAtFirst(cookie, "="));
    return Object.fromEntries(pairs.filter(([name, value]) => name && value !== undefined));
  },
  // iOS keeps a second store for the web views.
  clearAll: () => CookieManager.clearAllStores(),
};

/** A jar apart from the shared one, for as long as the app runs. Browsers have the one jar only. */
export function createCookieJar(): CookieJar {
  return createMemoryJar();
}
