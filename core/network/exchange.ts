import { duringSession } from "@quarvel/core/session";
import { isOffline } from "@quarvel/platform/connection";
import { isWeb } from "@quarvel/platform/device";
import { type HttpResponse, http } from "@quarvel/platform/http";
import { client } from "./client";
import { cookieService } from "./cookies/cookieService";
import { NotSent, namedFailure } from "./errors";
import { getPrepareHeadersFn } from "./headers/prepareHeaders";
import { observed } from "./observers";
import { RequestMethod } from "./types";
import { isOwnHost } from "./urls";
import { withoutNulls } from "./withoutNulls";

interface Exchange {
  url: string;
  method?: RequestMethod;
  body?: unknown;
  headers?: Record<string, string>;
  timeoutMs?: number;
  skipSetCookie?: boolean;
  signal?: AbortSignal;
  outlivesSession?: boolean;
}

const FALLBACK_TIMEOUT_MS = 30_000;

/** Waits for one step of a request. None follows it once the customer who asked has left. */
export const stepOf = <Value>(
  request: { outlivesSession?: boolean },
  step: Promise<Value>,
): Promise<Value> => (request.outlivesSession ? step : duringSession(step));

/** One request with the app's headers and cookies, and its answer whatever its status. */
export const exchange = (request: Exchange): Promise<HttpResponse> => stepOf(request, send(request));

// A sign-out aborts nothing that has left: a payment must arrive, and a late answer's cookies must be undone.
async function send(request: Exchange): Promise<HttpResponse> {
  const { url, method = RequestMethod.GET, timeoutMs, signal } = request;
  // When a connection breaks on the way, nobody knows whether a change was made. Here it is still certain.
  if (method !== RequestMethod.GET && (await stepOf(request, isOffline(url)))) throw new NotSent();
  const initial = new Headers();
  const body = method === RequestMethod.GET ? undefined : bodyOf(request.body, initial);
  const prepared = await stepOf(request, getPrepareHeadersFn(url, request.headers)(initial));
  const headers = Object.fromEntries(prepared.entries());

  const seen = observed(url, headers.cookie ?? "");
  const askedIn = cookieService.era;
  const response = await http({
    url,
    method,
    headers,
    body,
    signal,
    timeoutMs: timeoutMs ?? (client.networkConfig?.getDefaultTimeout() || FALLBACK_TIMEOUT_MS),
  }).catch((failure) => {
    throw namedFailure(failure);
  });
  const setCookie = response.headers["set-cookie"] ?? "";
  seen(setCookie);
  if (request.skipSetCookie || !isOwnHost(url)) return response;
  // An answer that comes after a sign-out belongs to the customer who has left.
  if (askedIn === cookieService.era) await keepCookies(url, setCookie);
  else if (isWeb) await cookieService.putSessionBack(url);
  return response;
}

const keepCookies = (url: string, setCookie: string) =>
  isWeb ? cookieService.keepStrongerSession(url) : cookieService.setDomainCookiesFromString(url, setCookie);

function bodyOf(body: unknown, headers: Headers): string | FormData | undefined {
  if (body === undefined || body === null) return undefined;
  // A form brings its own type, with the boundary between its parts.
  if (body instanceof FormData) return body;
  headers.set("content-type", "application/json");
  return JSON.stringify(body);
}

/** What an answer's text holds, without its nulls; `isReadable` is false when it should be JSON and is not. */
export function readJson(text: string): { isReadable: boolean; value: unknown } {
  if (!text.trim()) return { isReadable: true, value: undefined };
  try {
    const value: unknown = JSON.parse(text);
    // To look for the word is far quicker than to go through all that a large answer holds.
    return { isReadable: true, value: text.includes("null") ? (withoutNulls(value) ?? undefined) : value };
  } catch {
    return { isReadable: false, value: undefined };
  }
}
