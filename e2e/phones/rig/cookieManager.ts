import type { Cookie } from "@quarvel/platform/cookies";
import { createMemoryJar } from "../../../platform/cookies/memoryJar";

/** The phone's cookie store, which the app and its web views share. */
export const phoneJar = createMemoryJar();

export const cookieManager = {
  setFromResponse: phoneJar.setFromResponse,
  // As iOS reads a domain: without a leading dot it is one host.
  set: (url: string, { domain, ...cookie }: Cookie) =>
    phoneJar.set(url, { ...cookie, domain: domain?.startsWith(".") ? domain.slice(1) : undefined }),
  getCookieHeader: async (url: string) =>
    Object.entries(await phoneJar.get(url))
      .map(([name, value]) => `${name}=${value}`)
      .join("; "),
  clearAllStores: phoneJar.clearAll,
};
