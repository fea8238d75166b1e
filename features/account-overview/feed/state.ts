/*
 * Defines the account page's two queries, registers their service with the store, and exports the
 * generated hooks and initiators. Both queries send the same page parameters, and the cards query
 * adds its own. A failed request is repeated at most once, and not at all on a client error.
 */
import { API_ROUTES } from "@quarvel/core/config";
import { createQueryApi, deprecatedBaseQuery, isClientErrorStatusCode } from "@quarvel/core/network";
import { registerQueryService } from "@quarvel/core/store";
import type { PageSkeleton } from "@quarvel/core/types";
import type { PageCardData } from "@quarvel/frame/pages/skeleton-page/api";

export const AO_SKELETON_ID = "accountOverview";

export const AccountFeedTagType = { ACCOUNT_SKELETON: "AccountSkeleton", CARD_DATA: "CardData" } as const;

/**
 * Shared by both endpoints, so a change here alters the skeleton and the card requests alike.
 */
const PAGE = { pageName: "accountPage", skeletonId: AO_SKELETON_ID };

/** The skeleton and the cards of the account page. */
export const accountFeedApi = createQueryApi({
  reducerPath: "accountFeedApi",
  baseQuery: deprecatedBaseQuery({
    baseUrl: API_ROUTES.SKELETON_PAGE.feed,
    retryConfig: { maxRetries: 1 },
    // Calling fail ends the retrying: a 404 is asked for once, whereas a 503 uses up maxRetries
    // and is asked for twice.
    retryBailoutCb: ({ error }, { fail }) => {
      if (error && isClientErrorStatusCode(Number(error.status))) fail(error);
    },
  }),
  tagTypes: Object.values(AccountFeedTagType),
  endpoints: (build) => ({
    getAccountSkeleton: build.query<PageSkeleton, void>({
      query: () => ({ url: "page", params: PAGE }),
      providesTags: [AccountFeedTagType.ACCOUNT_SKELETON],
    }),
    getCardData: build.query<PageCardData, { cardNames: string; killServerCache?: boolean }>({
      // The caller's killServerCache travels under the name clearCache.
      query: ({ cardNames, killServerCache }) => ({
        url: "cards",
        params: { ...PAGE, cardNames, clearCache: killServerCache, masonly: "true" },
      }),
      providesTags: [AccountFeedTagType.CARD_DATA],
    }),
  }),
});

registerQueryService(accountFeedApi);

export const { useGetAccountSkeletonQuery, useGetCardDataQuery, useLazyGetCardDataQuery } = accountFeedApi;

export const {
  useQueryState: useGetAccountSkeletonQueryStateResult,
  initiate: initiateGetAccountSkeletonQuery,
} = accountFeedApi.endpoints.getAccountSkeleton;

export const { useQueryState: useGetCardDataQueryStateResult, initiate: initiateGetCardDataQuery } =
  accountFeedApi.endpoints.getCardData;
