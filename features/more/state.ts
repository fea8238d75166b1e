/*
 * Puts two of the service's requests behind cached queries and exports their hooks. The base query
 * is a fake one because the `queryFn`s do the fetching through moreService.
 */
import { createQueryApi } from "@quarvel/core/network";
import { registerQueryService } from "@quarvel/core/store";
import { fakeBaseQuery } from "@reduxjs/toolkit/query";
import type { MoreTabData } from "./moreData";
import { getMoreTabData, getTelliraAccountStatus } from "./moreService";

const moreTabApi = createQueryApi({
  reducerPath: "moreTabApi",
  baseQuery: fakeBaseQuery<string>(),
  endpoints: (build) => ({
    moreTabData: build.query<MoreTabData, void>({
      async queryFn() {
        // A query must not yield undefined as data, so a missing payload becomes `{}`. The error
        // travels as its message, a string that the store can serialize.
        const [error, data] = await getMoreTabData();
        return error ? { error: error.message } : { data: data ?? {} };
      },
    }),
    isTelliraAccount: build.query<boolean, void>({
      async queryFn() {
        // A missing flag counts as false.
        const [error, isTelliraAccount] = await getTelliraAccountStatus();
        return error ? { error: error.message } : { data: isTelliraAccount === true };
      },
    }),
  }),
});

registerQueryService(moreTabApi);

export const { useMoreTabDataQuery, useIsTelliraAccountQuery } = moreTabApi;
