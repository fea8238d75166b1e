import { appConfig } from "@quarvel/core/config";
import { FLAG_SERVICE_PATH } from "@quarvel/core/config/routes";
import { jar } from "@quarvel/platform/cookies";

const realFetch = globalThis.fetch.bind(globalThis);

/** The requests that have had no whole answer yet, with their addresses. */
export const openRequests = new Map<AbortController, string>();

/** Leads the app's requests to the sandbox. What is still open when the test ends is cut off. */
export function connect(): void {
  const send = typeof document === "undefined" ? fetchLikeBrowser : realFetch;
  globalThis.fetch = async (url, init) => {
    const request = new AbortController();
    openRequests.set(request, String(url));
    try {
      // The app gives its flags a few seconds. Without them a busy machine would test another generation.
      const ownLimit = String(url).includes(FLAG_SERVICE_PATH) ? undefined : init?.signal;
      const signal = AbortSignal.any([request.signal, ownLimit ?? []].flat());
      const response = await send(url, { ...init, signal });
      // So far only its head has come, and on a busy machine the rest takes its time.
      const body = response.clone().arrayBuffer();
      void body.catch(() => {}).finally(() => openRequests.delete(request));
      return response;
    } catch (failure) {
      openRequests.delete(request);
      throw failure;
    }
  };
}

export function disconnect(): void {
  for (const request of openRequests.keys()) request.abort();
  // What the app sends after its test, a repeat or a last event, must not find the next test's world.
  globalThis.fetch = () => Promise.reject(new TypeError("The test is over"));
}

/** Cookies that a browser would hide from the app, which so outlast a sign-out. */
const hiddenCookies = new Map<string, string>();

/** Node has no origin and no cookies: every host of the carrier is the sandbox here, and the app's jar is sent. */
async function fetchLikeBrowser(url: RequestInfo | URL, init: RequestInit): Promise<Response> {
  const site = appConfig.brenlowBaseUrl;
  const { pathname, search } = new URL(String(url), site);
  const cookies = [...Object.entries(await jar.get(site)), ...hiddenCookies];
  const headers = new Headers(init.headers);
  headers.set("cookie", cookies.map((pair) => pair.join("=")).join("; "));

  const response = await realFetch(`${process.env.SANDBOX_URL}${pathname}${search}`, { ...init, headers });
  for (const line of response.headers.getSetCookie()) {
    const [, name = "", value = ""] = /^([^=]*)=([^;]*)/.exec(line) ?? [];
    if (/;\s*HttpOnly/i.test(line)) hiddenCookies.set(name, value);
    else await jar.setFromResponse(site, line);
  }
  return response;
}
