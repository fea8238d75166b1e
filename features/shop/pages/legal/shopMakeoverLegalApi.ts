import { appConfig } from "@quarvel/core/config";
import { baseQuery, createQueryApi } from "@quarvel/core/network";
import { registerQueryService } from "@quarvel/core/store";
import { type BaseQueryApi, type FetchBaseQueryError, fakeBaseQuery } from "@reduxjs/toolkit/query";
import { type LegalContainer, type LegalDocument, legalContainerOf, legalTextOf } from "./legalDocument";

/** Fetches a document and takes one thing from it. Without that, it has failed. */
const reading =
  <Found>(find: (document: LegalDocument | undefined, url: string) => Found | undefined) =>
  async ({ url }: { url: string }, api: BaseQueryApi) => {
    const { data, error } = await baseQuery({ baseUrl: appConfig.featureFlagsUrl })(url, api, {});
    if (error) return { error };
    const found = find(data as LegalDocument | undefined, url);
    if (found !== undefined) return { data: found };
    return { error: { status: "CUSTOM_ERROR" as const, error: "The legal document is not whole" } };
  };

const shopMakeoverLegalApi = createQueryApi({
  reducerPath: "shopMakeoverLegalApi",
  baseQuery: fakeBaseQuery<FetchBaseQueryError>(),
  endpoints: (build) => ({
    getShopMakeoverLegal: build.query<string, { url: string }>({ queryFn: reading(legalTextOf) }),
    getShopMakeovelegalContainerPath: build.query<LegalContainer, { url: string }>({
      queryFn: reading(legalContainerOf),
    }),
  }),
});

registerQueryService(shopMakeoverLegalApi);

export const { useGetShopMakeoverLegalQuery, useGetShopMakeovelegalContainerPathQuery } =
  shopMakeoverLegalApi;
