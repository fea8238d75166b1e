import { QUERY_API_ROUTES } from "@quarvel/core/config/routes";
import { baseQuery, isSuccessStatusCode, type QueryArgs } from "@quarvel/core/network";
import { isRecord } from "@quarvel/core/utils/pure";
import type { BaseQueryFn, FetchBaseQueryError } from "@reduxjs/toolkit/query";

const ask = baseQuery({ baseUrl: QUERY_API_ROUTES.MESSAGE_CENTER.baseUrl });

/** An endpoint's `extraOptions`. */
interface Expectation {
  /** The list that it is asked for. */
  list?: string;
}

/** The back end also tells of a failure in the body of a 200: such an answer must not take a good one's place. */
export const askMessageCenter: BaseQueryFn<
  string | QueryArgs,
  unknown,
  FetchBaseQueryError,
  Expectation
> = async (args, api, { list } = {}) => {
  const result = await ask(args, api, {});
  if (result.error) return { error: result.error };

  const data = result.data as Record<string, unknown>;
  const hasStatus = "statusCode" in data;
  const status = Number(data.statusCode);
  if (hasStatus && !isSuccessStatusCode(status)) return { error: { status, data } };
  if (!list) return { data };

  const items = data[list];
  if (Array.isArray(items)) return { data: { ...data, [list]: items.filter(isRecord) } };
  if (hasStatus) return { data: { ...data, [list]: [] } };
  return { error: { status: "CUSTOM_ERROR", error: "The answer has no status" } };
};
