import { complain } from "./complaints";
import { outside, siteUrl } from "./outside";

/** How many requests are under way, and when the last one ended. */
export const traffic = { open: 0, endedAt: 0 };

/** A phone's `fetch`, on a network that holds nothing but the sandbox. */
export async function phoneFetch(address: string | URL | Request, init?: RequestInit): Promise<Response> {
  const url = typeof address === "object" && "url" in address ? address.url : String(address);
  if (!/^[a-z]+:/.test(url)) complain(`A phone cannot fetch the relative address "${url}"`);
  if (!url.startsWith(siteUrl)) throw new TypeError("Network request failed");
  traffic.open++;
  try {
    return await outside.fetch(url, init);
  } finally {
    traffic.open--;
    traffic.endedAt = Date.now();
  }
}
