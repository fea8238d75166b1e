import { duringSession } from "@quarvel/core/session";
import { isOffline } from "@quarvel/platform/connection";
import { isWeb } from "@quarvel/platform/device";
import { HttpFailure, http } from "@quarvel/platform/http";
import { type Answer, isError, readAnswer } from "./answer";
import { client } from "./client";
import { cookieService } from "./cookies/cookieService";
import { isSuccessStatusCode, NotConfirmed, NotSent, namedFailure } from "./errors";
import { getPrepareHeadersFn } from "./headers/prepareHeaders";
import { observed } from "./observers";
import { type ChangeOptions, RequestMethod } from "./types";
import { isOnSite, isOwnHost } from "./urls";

interface Exchange extends ChangeOptions {
  url: string;
  method?: RequestMethod;
  body?: unknown;
  headers?: Record<string, string>;
  timeoutMs?: number;
  skipSetCookie?: boolean;
  signal?: AbortSignal;
  outlivesSession?: boolean;
  /** Its first try was refused, in a session that had ended. */
  isRepeated?: boolean;
}

const FALLBACK_TIMEOUT_MS = 30_000;
const NO_SESSION = 401;

/** What begins like this and cannot be read is the first part of an answer, whose connection has broken. */
const JSON_BEGINS = /^\s*(\{\s*"|\[\s*["{[])/;

/** Waits for one step of a request. None follows it once the customer who asked has left. */
export const stepOf = <Value>(
  request: { outlivesSession?: boolean },
  step: Promise<Value>,
): Promise<Value> => (request.outlivesSession ? step : duringSession(step));

/** By its own word, else by its method. */
export const changesSomething = ({
  isChange,
  method = RequestMethod.GET,
}: Pick<Exchange, "isChange" | "method">) => isChange ?? method !== RequestMethod.GET;

/**
 * One request with the app's headers and cookies, and its answer whatever its status. Every answer passes here, so
 * here it is judged whether it confirms a change.
 */
export const exchange = (request: Exchange): Promise<Answer> => stepOf(request, send(request));

// A sign-out aborts nothing that has left: a payment must arrive, and a late answer's cookies must be undone.
async function send(request: Exchange): Promise<Answer> {
  const { url, method = RequestMethod.GET, timeoutMs, signal } = request;
  const isChange = changesSomething(request);
  // When a connection breaks on the way, nobody knows whether a change was made. Here it is still certain.
  if (isChange && (await stepOf(request, isOffline(url)))) throw new NotSent();
  if (isChange) await needOwnSession(request);
  const initial = new Headers();
  const body = method === RequestMethod.GET ? undefined : bodyOf(request.body, initial);
  const prepared = await stepOf(request, getPrepareHeadersFn(url, request.headers)(initial));
  const headers = Object.fromEntries(prepared.entries());

  const seen = observed(url, headers.cookie ?? "");
  const sentAt = Date.now();
  const askedIn = cookieService.era;
  const isCustomers = isOfCustomer(request);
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
  if (!request.skipSetCookie && isOwnHost(url)) {
    // An answer that comes after a sign-out belongs to the customer who has left.
    if (askedIn === cookieService.era) await keepCookies(url, setCookie);
    else if (isWeb) await cookieService.putSessionBack(url);
  }
  // Reading needs no wait for it before.
  if (!isChange) await needOwnSession(request);
  const answer = readAnswer(response);
  if (answer.status === NO_SESSION && isCustomers && askedIn === cookieService.era) {
    // Refused, it has changed nothing: whoever pressed need not press again.
    const { onRefusal } = client.networkConfig ?? {};
    request.onNoSession?.(true);
    if (onRefusal && (await stepOf(request, onRefusal(sentAt, request.isRepeated, url)))) {
      request.onNoSession?.(false);
      return send({ ...request, isRepeated: true });
    }
  }
  if (!isSuccessStatusCode(answer.status)) return answer;
  if (!answer.isReadable && JSON_BEGINS.test(answer.text)) throw new HttpFailure("no-connection");
  if (!isChange) return answer;
  if (answer.isForeign || (request.needsPayload && answer.isSilent))
    throw new NotConfirmed(isError(answer.value));
  // Whoever reads nothing of the answer takes a bare "OK" like silence: the change is made.
  answer.isReadable ||= !request.needsPayload;
  return answer;
}

/** The login's own requests ask whose session it is and whether it lives: neither is news there. */
const isOfCustomer = ({ outlivesSession, url }: Exchange): boolean =>
  !outlivesSession && isOnSite(url) && Boolean(client.networkConfig?.getLoginState());

/** Somebody else may have signed in on a page of the site: until that is known, nothing is changed and nothing shown. */
async function needOwnSession(request: Exchange): Promise<void> {
  const { isOwnSession } = client.networkConfig ?? {};
  if (isOwnSession && isOfCustomer(request) && !(await stepOf(request, isOwnSession()))) throw new NotSent();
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
