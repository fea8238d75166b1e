import CookieManager from "@preeternal/react-native-cookie-manager";
import { createMemoryJar } from "./memoryJar";
import type { CookieJar } from "./types";

/** Without a leading dot, iOS takes a domain as that one host. */
const withSubdomains = (domain: string | undefined) => domain?.replace(/^\.?/, ".");

export const jar: CookieJar = {
  setFromResponse: (url, setCookie) => CookieManager.setFromResponse(url, setCookie),
  set: (url, cookie) =>
    CookieManager.set(url, { path: "/", ...cookie, domain: withSubdomains(cookie.domain) }),
  async get(url) {
    const cookies = await CookieManager.get(url);
    return Object.fromEntries(Object.values(cookies).map(({ name, value }) => [name, value]));
  },
  // iOS keeps a second store for the web views.
  clearAll: () => CookieManager.clearAllStores(),
};

/** A jar apart from the shared one, for as long as the app runs. Browsers have the one jar only. */
export function createCookieJar(): CookieJar {
  return createMemoryJar();
}
