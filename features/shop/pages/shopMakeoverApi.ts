import { API_ROUTES, QUERY_API_ROUTES } from "@quarvel/core/config";
import { featureFlagsManager } from "@quarvel/core/flags";
import { baseQuery, createQueryApi } from "@quarvel/core/network";
import { getAppDispatch, registerQueryService } from "@quarvel/core/store";
import { loginModule } from "@quarvel/frame/login/module";
import { LoginState } from "@quarvel/frame/login/types";
import type { CmsCard } from "@quarvel/frame/pages/card-factory/names";
import { realTimeUpdateService, UpdateTriggers } from "@quarvel/frame/pages/real-time-updates";
import type { SlimFeed } from "./shopCards";

const GET_SHOPMAKEOVER_CARDS_TAG = "getShopMakeoverCardsTag";
const { baseUrl, cards, slimFeed } = QUERY_API_ROUTES.SHOP_MAKEOVER;

export type AdditionalParams = Record<string, string | number | boolean | null | undefined>;

interface CardsArgs {
  cardNames: string[];
  additionalParams?: AdditionalParams;
}

const shopMakeoverApi = createQueryApi({
  reducerPath: "shopMakeoverApi",
  baseQuery: baseQuery({ baseUrl }),
  tagTypes: [GET_SHOPMAKEOVER_CARDS_TAG],
  endpoints: (build) => ({
    getShopMakeoverSkeleton: build.query<SlimFeed, void>({
      query: () => slimFeed,
      extraOptions: { field: "pages" },
    }),
    getShopMakeoverCards: build.query<{ cards: CmsCard[] }, CardsArgs>({
      query: ({ cardNames, additionalParams = {} }) => ({
        url: featureFlagsManager.getFeatureFlag("SVC_SHOP_MAKEOVER_USE_GET_CARDS_V2")
          ? API_ROUTES.SKELETON_PAGE.cardsV2
          : cards,
        params: {
          cardNames: cardNames.join(","),
          ...Object.fromEntries(Object.entries(additionalParams).filter(([, value]) => value)),
        },
      }),
      extraOptions: { list: "cards" },
      providesTags: [GET_SHOPMAKEOVER_CARDS_TAG],
    }),
  }),
});

registerQueryService(shopMakeoverApi);

const fetchCardsAnew = () =>
  getAppDispatch()(shopMakeoverApi.util.invalidateTags([GET_SHOPMAKEOVER_CARDS_TAG]));

// The launch card says whether its device lies in the cart, the internet page whether an address has been provided for,
// and a guest who signs in gets another cart.
realTimeUpdateService.subscribeToInvokeRefresh((trigger) => {
  if (trigger === UpdateTriggers.CART_UPDATED || trigger === UpdateTriggers.ORDER_OCCURRED) fetchCardsAnew();
});
loginModule.loginState$.subscribe((state) => {
  if (state === LoginState.LOGGED_IN) fetchCardsAnew();
});

export const { useGetShopMakeoverSkeletonQuery, useGetShopMakeoverCardsQuery } = shopMakeoverApi;
