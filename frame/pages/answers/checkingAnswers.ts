import type { AppBaseQuery, QueryArgs, QueryMeta } from "@quarvel/core/network";
import { isRecord } from "@quarvel/core/utils/pure";
import type { BaseQueryFn, FetchBaseQueryError } from "@reduxjs/toolkit/query";

/** An endpoint's `extraOptions`. */
interface Expectation {
  /** The list without which an answer is a failure. It may be empty. */
  list: string;
  /** The same for a field that is no list. */
  field: string;
}

/** The door through which pages and cards come in: behind it no answer is hollow. */
export function checkingAnswers(
  ask: AppBaseQuery,
): BaseQueryFn<string | QueryArgs, unknown, FetchBaseQueryError, Partial<Expectation>, QueryMeta> {
  return async (args, api, { list, field } = {}) => {
    const result = await ask(args, api, {});
    if (result.error && result.error.status !== "PARSING_ERROR") return result;

    const { data } = result;
    const isWhole = isRecord(data) && (!list || Array.isArray(data[list])) && (!field || field in data);
    if (isWhole) return { data, meta: result.meta };
    // Without a status, like a lost connection: another try may help.
    return { error: { status: "CUSTOM_ERROR", error: "The answer is not whole" }, meta: result.meta };
  };
}
