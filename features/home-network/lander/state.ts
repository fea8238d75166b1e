/*
 * Fetches a home's internet page by its ban and keeps the cleaned answer in a query cache. On the
 * way in, gaps are dropped from the cards and the gateway card takes a Wi-Fi name already
 * confirmed. A change of account status marks what is cached as stale.
 */
import { API_EXPERIENCE, API_ROUTES } from "@quarvel/core/config";
import { baseQuery, createQueryApi } from "@quarvel/core/network";
import { withConfirmed } from "@quarvel/core/sending";
import { getAppDispatch, registerQueryService } from "@quarvel/core/store";
import { readingOfHomeTitle } from "@quarvel/features/home-network/gateway";
import { realTimeUpdateService, UpdateTriggers } from "@quarvel/frame/pages/real-time-updates";
import { entriesOf, type InternetLander, type LanderCard } from "./lander";

/** The carrier hears of a renamed Wi-Fi later than the customer. */
function withNewTitle(card: LanderCard, ban: string): LanderCard {
  // Cards of another kind, and a gateway card without a title, pass through unchanged.
  if (card.name !== "INTERNET_GATEWAY_CARD" || !card.data?.title) return card;
  return { ...card, data: { ...card.data, title: withConfirmed(readingOfHomeTitle(ban), card.data.title) } };
}

const internetLanderApi = createQueryApi({
  reducerPath: "internetLanderApi",
  baseQuery: baseQuery({ baseUrl: API_EXPERIENCE }),
  tagTypes: ["lander"],
  endpoints: (build) => ({
    getInternetLander: build.query<InternetLander, string>({
      query: (ban) => ({ url: API_ROUTES.DOMIVO.internetLander, params: { ban } }),
      // Runs when an answer arrives, before it is cached, so a name confirmed later shows up here
      // with the next fetch.
      transformResponse: (lander: InternetLander, _meta, ban) => ({
        ...lander,
        cards: entriesOf(lander.cards).map((card) => withNewTitle(card, ban)),
      }),
      providesTags: ["lander"],
    }),
  }),
});

registerQueryService(internetLanderApi);

// A home that has just been installed has other cards.
realTimeUpdateService.subscribeToInvokeRefresh((trigger) => {
  if (trigger !== UpdateTriggers.ACCOUNT_STATUS_CHANGED_EVENT) return;
  // Homes in use on a screen are fetched again, and cached ones that nobody uses are dropped.
  getAppDispatch()(internetLanderApi.util.invalidateTags(["lander"]));
});

export const { useGetInternetLanderQuery } = internetLanderApi;
