import type { Cookie } from "@quarvel/platform/cookies";
import { createMemoryJar } from "../../../platform/cookies/memoryJar";

/** The phone's cookie store, which the app and its web views share. */
export const phoneJar = createMemoryJar();

export const cookieManager = {
  setFromResponse: phoneJar.setFromResponse,
  // As iOS reads a domain: without a leading dot it is one host.
  set: (url: string, { domain, ...cookie }: Cookie) =>
    phoneJar.set(url, { ...cookie, domain: domain?.startsWith(".") ? domain.slice(1) : undefined }),
  get: async (url: string) =>
    Object.fromEntries(
      Object.entries(await phoneJar.get(url)).map(([name, value]) => [name, { name, value }]),
    ),
  clearAllStores: phoneJar.clearAll,
};
