import { API_ROUTES } from "@quarvel/core/config";
import {
  createQueryApi,
  deprecatedBaseQuery,
  isClientErrorStatusCode,
  NETWORK_TIMEOUT,
} from "@quarvel/core/network";
import type { PageSkeleton } from "@quarvel/core/types";
import type { CmsCard } from "@quarvel/frame/pages/card-factory/names";
import type { PageSubject } from "@quarvel/frame/pages/subject";

const { feed, cardsV2 } = API_ROUTES.SKELETON_PAGE;

interface SkeletonPageArgs {
  skeletonId: string;
  pageName?: string;
  shouldUseGetSkeletonV2?: boolean;
  pageHeaders?: Record<string, string>;
}

export interface PageCardDataArgs extends PageSubject {
  cardNames: string[];
  /** Cards of one group share one request: the one for `groupCardNames`. */
  groupName?: string;
  groupCardNames?: string[];
  shouldUseGetCardsV2?: boolean;
  cardsHeaders?: Record<string, string>;
  /** Further parameters of the query. */
  cardsParams?: Record<string, string | undefined>;
  /** Asks the server to skip its own cache too. */
  clearCache?: boolean;
}

export interface PageCardData {
  cards?: CmsCard[];
}

/** The service for pages that the server describes: their skeletons and the data of their cards. */
export const SkeletonPageApi = createQueryApi({
  reducerPath: "skeletonPageApi",
  baseQuery: deprecatedBaseQuery({
    baseUrl: feed,
    retryConfig: { maxRetries: 1 },
    retryBailoutCb: ({ error }, { fail }) => {
      if (!error) return;
      // After a time-out the back end is still at work on the first one.
      const isTimedOut = error.status === "FETCH_ERROR" && error.error === NETWORK_TIMEOUT;
      if (isTimedOut || isClientErrorStatusCode(Number(error.status))) fail(error);
    },
  }),
  endpoints: (build) => ({
    getSkeletonPage: build.query<PageSkeleton, SkeletonPageArgs>({
      query: ({ pageName, skeletonId, shouldUseGetSkeletonV2, pageHeaders }) => ({
        url: shouldUseGetSkeletonV2 ? "v2/page" : "page",
        params: { pageName, skeletonId },
        headers: pageHeaders,
      }),
      extraOptions: { list: "sections" },
    }),
    getPageCardData: build.query<PageCardData, PageCardDataArgs>({
      query: ({ shouldUseGetCardsV2, cardNames, groupCardNames = cardNames, cardsHeaders, ...args }) => ({
        url: shouldUseGetCardsV2 ? cardsV2 : "cards",
        params: {
          ...args.cardsParams,
          cardNames: groupCardNames.join(","),
          accountNumber: args.accountNumber,
          lineNumber: args.lineNumber,
          clearCache: args.clearCache,
          ...(!shouldUseGetCardsV2 && { masonly: "true" }),
        },
        headers: cardsHeaders,
      }),
      extraOptions: { list: "cards" },
      // A refresh answers in the place of what it refreshes, and one answer serves a whole group.
      serializeQueryArgs: ({ queryArgs }) => {
        const { clearCache, groupCardNames, cardNames, ...rest } = queryArgs;
        return { ...rest, cardNames: groupCardNames ?? cardNames };
      },
    }),
  }),
});
