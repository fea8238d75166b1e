import CookieManager from "@preeternal/react-native-cookie-manager";
import { Platform } from "react-native";
import { createMemoryJar } from "./memoryJar";
import type { CookieJar } from "./types";

export const jar: CookieJar = {
  setFromResponse: (url, setCookie) => CookieManager.setFromResponse(url, setCookie),
  set: (url, cookie) => CookieManager.set(url, { path: "/", ...cookie }),
  async get(url) {
    const cookies = await CookieManager.get(url);
    return Object.fromEntries(Object.values(cookies).map(({ name, value }) => [name, value]));
  },
  async clearAll() {
    // iOS keeps a second store for the web views.
    const isWebCleared = Platform.OS !== "ios" || (await CookieManager.clearAll(true));
    return (await CookieManager.clearAll()) && isWebCleared;
  },
};

/** A jar apart from the shared one, for as long as the app runs. Browsers have the one jar only. */
export function createCookieJar(): CookieJar {
  return createMemoryJar();
}
