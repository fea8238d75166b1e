import { PAGE_TREES_PATH } from "@quarvel/core/config";
import { baseQuery, createQueryApi } from "@quarvel/core/network";
import type { PageTree, PageTreeCard } from "@quarvel/core/types";
import type { PageRequest } from "@quarvel/frame/pages/page-builder/registry";

interface CardRequest extends PageRequest {
  cardId: string;
  apiParams?: Record<string, unknown>;
  /** Asks the server to skip its own cache too. */
  clearCache?: boolean;
}

type Params = Record<string, string | number | boolean>;

/** Screens also open pages with whole records, which are for the cards alone. */
const inAddress = (params: Record<string, unknown> = {}): Params =>
  Object.fromEntries(
    Object.entries(params).filter(([, value]) => ["string", "number", "boolean"].includes(typeof value)),
  ) as Params;

/** The service for pages that come whole, a piece at a time if they are long. */
export const pageBuilderApi = createQueryApi({
  reducerPath: "pageBuilderApi",
  baseQuery: baseQuery({ baseUrl: PAGE_TREES_PATH }),
  endpoints: (build) => ({
    getPage: build.infiniteQuery<PageTree, PageRequest, number>({
      infiniteQueryOptions: {
        initialPageParam: 0,
        getNextPageParam: ({ nextPageIndex }) => nextPageIndex,
      },
      query: ({ queryArg: { pageName, pageParams, pageHeaders }, pageParam }) => ({
        url: "page",
        params: { ...inAddress(pageParams), pageName, pageIndex: pageParam },
        headers: pageHeaders,
      }),
      extraOptions: { list: "sections" },
    }),
    // Not a query: its answer belongs into the page, and neither an earlier nor a running request may stand in for it.
    getCard: build.mutation<{ card?: PageTreeCard }, CardRequest>({
      query: ({ pageName, pageParams, pageHeaders, cardId, apiParams, clearCache }) => ({
        url: "card",
        params: {
          ...inAddress(pageParams),
          pageName,
          cardId,
          apiParams: apiParams && JSON.stringify(apiParams),
          clearCache,
        },
        headers: pageHeaders,
      }),
    }),
  }),
});

export const { useGetPageInfiniteQuery } = pageBuilderApi;
