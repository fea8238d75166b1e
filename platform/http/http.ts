import { type Ask, send, tellsSomething } from "./send";
import type { HttpRequest, HttpResponse } from "./types";

const MOST_REDIRECTS = 10;

/** Without the system's own cookies: the app sends the Cookie header itself. */
export function http(request: HttpRequest): Promise<HttpResponse> {
  return send(request, ask);
}

const ask: Ask = (url, given) => {
  const init: RequestInit = { ...given, credentials: "omit" };
  return tellsSomething(init) ? askWithinOrigin(url, init, MOST_REDIRECTS) : fetch(url, init);
};

/** A redirect to another origin is not followed: it is the answer. */
async function askWithinOrigin(url: string, init: RequestInit, redirectsLeft: number): Promise<Response> {
  const response = await fetch(url, { ...init, redirect: "manual" });
  const { status, headers } = response;
  const location = status >= 300 && status < 400 && headers.get("location");
  if (!location || redirectsLeft === 0) return response;

  const next = new URL(location, url).href;
  if (!next.startsWith(`${new URL(url).origin}/`)) return response;
  const isRepeated = status > 303 || (status < 303 && init.method !== "POST");
  return askWithinOrigin(
    next,
    isRepeated ? init : { ...init, method: "GET", body: undefined },
    redirectsLeft - 1,
  );
}
