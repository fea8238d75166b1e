/*
 * Defines the query for one line's offers, adds its service to the store and exports the generated
 * hook.
 */
import { QUERY_API_ROUTES } from "@quarvel/core/config/routes";
import { baseQuery, createQueryApi } from "@quarvel/core/network";
import { registerQueryService } from "@quarvel/core/store";
import type { PageSubject } from "@quarvel/frame/pages/subject";
import type { OfferFeed } from "./offerFeed";

const { baseUrl, offerFeed } = QUERY_API_ROUTES.TREVANT_OFFERS;
const GET_TREVANT_OFFERS_TAG = "getTrevantTag";

const trevantOffersApi = createQueryApi({
  reducerPath: "trevantOffersApi",
  baseQuery: baseQuery({ baseUrl }),
  tagTypes: [GET_TREVANT_OFFERS_TAG],
  endpoints: (build) => ({
    getTrevantOffersData: build.query<Partial<OfferFeed>, PageSubject>({
      // The whole line becomes the query parameters. It is also the cache key, so each line has
      // its own entry.
      query: (line) => ({ url: offerFeed, params: { ...line } }),
      providesTags: [GET_TREVANT_OFFERS_TAG],
    }),
  }),
});

// RTK Query hooks need their API in the store before they are first used.
registerQueryService(trevantOffersApi);

export const { useGetTrevantOffersDataQuery } = trevantOffersApi;
