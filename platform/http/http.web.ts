import { type Ask, send, tellsSomething } from "./send";
import type { HttpRequest, HttpResponse } from "./types";

/** Scripts may not write a Cookie header, so the browser adds its cookies for our own origin. */
export function http(request: HttpRequest): Promise<HttpResponse> {
  return send(request, ask);
}

const ask: Ask = (url, init) =>
  fetch(url, { ...init, credentials: "same-origin", ...(tellsSomething(init) && withinOriginOf(url)) });

/** Browsers tell no script where a redirect leads: they can only be told to fail where it leaves. */
function withinOriginOf(url: string): RequestInit {
  const isOurs = url.startsWith("/") || url.startsWith(`${globalThis.origin}/`);
  return isOurs ? { mode: "same-origin" } : { redirect: "error" };
}
