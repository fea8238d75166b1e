import { appConfig } from "@quarvel/core/config";
import { sessionDelay } from "@quarvel/core/session";
import { delay } from "@quarvel/core/utils/pure";
import type { BaseQueryFn, FetchBaseQueryError } from "@reduxjs/toolkit/query";
import { isServerErrorStatusCode, isSuccessStatusCode, NETWORK_TIMEOUT, NotConfirmed } from "../errors";
import { exchange, stepOf } from "../exchange";
import { isAppNetworkLayerEnabled } from "../flagReader";
import { pauseBeforeRepeatMs } from "../pauseBeforeRepeat";
import type { ChangeOptions, QueryParams, RequestMethod } from "../types";
import { buildBaseUrl, requestUrl } from "../urls";
import { botDefenceHeaders } from "./botDefence";
import { type CheckingQuery, checkingAnswers, onlyReads } from "./checkingAnswers";

export interface QueryArgs extends ChangeOptions {
  /** Relative to the service's base, or whole. */
  url: string;
  method?: RequestMethod;
  params?: QueryParams;
  body?: unknown;
  headers?: Record<string, string>;
  timeout?: number;
  useShapeHeaders?: boolean;
  useAkamaiHeaders?: boolean;
  /**
   * Further attempts after a failed one: left out, a GET gets one and a change none. 0 for a reading request that nobody
   * waits longer for, 1 for a POST that only reads.
   */
  retryCount?: 0 | 1;
  /** For what belongs to the phone and not to a customer. Any other request never settles after a sign-out. */
  outlivesSession?: boolean;
}

/** `statusCode` is the answer's HTTP status. */
export interface QueryMeta {
  statusCode: number;
}

export type AppBaseQuery = BaseQueryFn<string | QueryArgs, unknown, FetchBaseQueryError, object, QueryMeta>;
export type QueryResult = Awaited<ReturnType<AppBaseQuery>>;

/** How a query service reaches the back end: behind it no answer is hollow. */
export const baseQuery = (options: { baseUrl: string }): CheckingQuery =>
  checkingAnswers(uncheckedBaseQuery(options));

/**
 * For who takes any answer, also an empty one, or looks for themselves. The site is looked up at each request: testers
 * may change it.
 */
export function uncheckedBaseQuery({ baseUrl }: { baseUrl: string }): AppBaseQuery {
  return async (args) => {
    const query = typeof args === "string" ? { url: args } : args;
    const result = await ask(baseUrl, query);
    if (!isWorthRepeating(query, result)) return result;
    await pauseBeforeRepeat(query);
    return ask(baseUrl, query);
  };
}

export const pauseBeforeRepeat = ({ outlivesSession }: QueryArgs) =>
  (outlivesSession ? delay : sessionDelay)(pauseBeforeRepeatMs());

function isWorthRepeating(query: QueryArgs, { error }: QueryResult): boolean {
  const isUnwanted = query.retryCount === 0 || !onlyReads(query);
  if (!error || isUnwanted || !isAppNetworkLayerEnabled()) return false;
  if (error.status === "FETCH_ERROR") return error.error !== NETWORK_TIMEOUT;
  return isServerErrorStatusCode(Number(error.status));
}

export async function ask(baseUrl: string, query: QueryArgs): Promise<QueryResult> {
  const { url, method, params, body, headers, timeout, outlivesSession, isChange, needsPayload } = query;
  const isWhole = /^https?:\/\//.test(url);
  try {
    const base = isWhole ? "" : buildBaseUrl(baseUrl || "/", appConfig.brenlowBaseUrl);
    const { status, text, value, isReadable } = await exchange({
      url: requestUrl(base, url, params),
      method,
      body,
      headers: { ...(await stepOf(query, botDefenceHeaders(query))), ...headers },
      timeoutMs: timeout,
      outlivesSession,
      isChange,
      needsPayload,
    });
    const meta = { statusCode: status };
    if (!isSuccessStatusCode(status)) return { error: { status, data: value }, meta };
    if (!isReadable) {
      return {
        error: { status: "PARSING_ERROR", originalStatus: status, data: text, error: "Not JSON" },
        meta,
      };
    }
    // The query layer takes a result without data for a mistake; an empty answer is none.
    return { data: value ?? null, meta };
  } catch (failure) {
    if (failure instanceof NotConfirmed) return { error: { status: failure.status, data: failure.message } };
    return { error: { status: "FETCH_ERROR", error: failure instanceof Error ? failure.message : "" } };
  }
}
