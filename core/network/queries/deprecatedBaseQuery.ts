import type { FetchBaseQueryError } from "@reduxjs/toolkit/query";
import type { QueryParams } from "../types";
import { ask, pauseBeforeRepeat, type QueryResult } from "./baseQuery";
import { type CheckingQuery, checkingAnswers } from "./checkingAnswers";

interface DeprecatedBaseQueryOptions {
  baseUrl: string;
  /** Added to every request. */
  commonUrlParams?: QueryParams;
  retryConfig?: { maxRetries: number };
  /** Sees each failure before it is repeated; `fail` ends the attempts. */
  retryBailoutCb?: (result: QueryResult, retry: { fail: (error: FetchBaseQueryError) => void }) => void;
}

/** The account overview's way to its feed: with common parameters and repeats that the service can end. */
export function deprecatedBaseQuery(options: DeprecatedBaseQueryOptions): CheckingQuery {
  const { baseUrl, commonUrlParams, retryConfig, retryBailoutCb } = options;
  return checkingAnswers(async (args) => {
    const query = typeof args === "string" ? { url: args } : args;
    const request = { ...query, params: { ...commonUrlParams, ...query.params } };
    let result = await ask(baseUrl, request);
    for (let left = retryConfig?.maxRetries ?? 0; result.error && left > 0; left--) {
      let final: FetchBaseQueryError | undefined;
      retryBailoutCb?.(result, {
        fail: (error) => {
          final = error;
        },
      });
      if (final) return { error: final, meta: result.meta };
      await pauseBeforeRepeat(query);
      result = await ask(baseUrl, request);
    }
    return result;
  });
}
