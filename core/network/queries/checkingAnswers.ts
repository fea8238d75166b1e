import { isRecord } from "@quarvel/core/utils/pure";
import type { BaseQueryFn, FetchBaseQueryError } from "@reduxjs/toolkit/query";
import { isError } from "../answer";
import { changesSomething } from "../exchange";
import { tellHollowAnswer } from "../hollowAnswers";
import type { AppBaseQuery, QueryArgs, QueryMeta } from "./baseQuery";

/** An endpoint's `extraOptions`. */
interface Expectation {
  /** The list without which an answer is a failure. It may be empty. */
  list: string;
  /** The same for a field that is no list. */
  field: string;
}

export type CheckingQuery = BaseQueryFn<
  string | QueryArgs,
  unknown,
  FetchBaseQueryError,
  Partial<Expectation>,
  QueryMeta
>;

/** A POST that does says so by `retryCount: 1`. */
export const onlyReads = (query: QueryArgs) => query.retryCount === 1 || !changesSomething(query);

/** What is read is a record. A change may be answered by anything, also by silence, unless it is asked for more. */
export function checkingAnswers(ask: AppBaseQuery): CheckingQuery {
  return async (args, api, { list, field } = {}) => {
    const query = typeof args === "string" ? { url: args } : args;
    const result = await ask(query, api, {});
    // The store asks for it again in the next session. A change is left to the customer.
    if (result.error?.status === 401 && onlyReads(query))
      return { error: { ...result.error, awaitsSession: true }, meta: result.meta };
    if (result.error && result.error.status !== "PARSING_ERROR") return result;
    if (!list && !field && changesSomething(query))
      return result.error ? result : { ...result, data: result.data ?? {} };

    const { data } = result;
    const isRead = isRecord(data) && !isError(data);
    const isWhole = isRead && (!list || Array.isArray(data[list])) && (!field || field in data);
    if (isWhole) return { data, meta: result.meta };
    tellHollowAnswer(query.url, (isRead && (list ?? field)) || "a record");
    // Without a status, like a lost connection: another try may help.
    return { error: { status: "CUSTOM_ERROR", error: "The answer is not whole" }, meta: result.meta };
  };
}
