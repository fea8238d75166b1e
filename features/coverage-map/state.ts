/*
 * Brings the map's server data in through one query service and keeps one flag of its own in the
 * store. The service and the reducer are both registered when the module loads, the reducer under
 * "networkMap", the key that the selector reads. Components get the server's texts and analytics
 * through useMapExtendedData, which supplies defaults for whatever is missing.
 */
import { API_EXPERIENCE, API_ROUTES } from "@quarvel/core/config";
import { baseQuery, createQueryApi, RequestMethod } from "@quarvel/core/network";
import { reducerManager, registerQueryService } from "@quarvel/core/store";
import { getAccountInfo } from "@quarvel/features/home-network/household";
import { kobrixService } from "@quarvel/frame/login/line-number";
import type { MapPoint } from "@quarvel/platform/map";
import { createSlice } from "@reduxjs/toolkit";
import { OWN_ANALYTICS } from "./analytics";
import type {
  CellLocation,
  MapData,
  MapDataAnswer,
  MapDataRequest,
  MapExtendedData,
  RecommendationRequest,
  Recommendations,
} from "./records";

const { NETWORK_MAP, DOMIVO } = API_ROUTES;

const networkMapApi = createQueryApi({
  reducerPath: "networkMapApi",
  baseQuery: baseQuery({ baseUrl: API_EXPERIENCE }),
  endpoints: (build) => ({
    getMapData: build.query<MapData, MapDataRequest>({
      // A queryFn and not a plain query, because a request that succeeded may still have to end as
      // an error, depending on what the answer holds.
      async queryFn(request, _api, _options, ask) {
        const { data, error } = await ask({ url: NETWORK_MAP.mapData, params: { ...request } });
        if (error) return { error };
        const answer = data as MapDataAnswer;
        // Where there is nothing, it says so.
        if (!answer.metadata && !answer.networkInfo) {
          return { error: { status: "CUSTOM_ERROR", error: "The answer tells nothing of the area" } };
        }
        // Empty entries are dropped, so [tower, null] becomes [tower]. An answer with metadata
        // alone gets [], which keeps the promise of MapData that the list is there.
        return { data: { ...answer, networkInfo: answer.networkInfo?.filter(Boolean) ?? [] } };
      },
    }),
    getMapExtendedData: build.query<MapExtendedData, void>({ query: () => NETWORK_MAP.mapExtendedData }),
    getRecommendations: build.mutation<Recommendations, RecommendationRequest>({
      query: (body) => ({
        url: NETWORK_MAP.recommendations,
        method: RequestMethod.POST,
        body,
        retryCount: 1,
      }),
      extraOptions: { list: "cards" },
    }),
    getCellLocation: build.query<CellLocation, MapPoint>({
      // The account and the line are read when the request is built, not when the module loads, so
      // they are the ones known at that moment. All values travel as params, although this is a
      // POST.
      query: ({ latitude, longitude }) => ({
        url: DOMIVO.cellLocation,
        method: RequestMethod.POST,
        params: { ban: getAccountInfo().wirelessAccountBan, ctn: kobrixService.ctn, latitude, longitude },
        retryCount: 1,
      }),
    }),
  }),
});

registerQueryService(networkMapApi);

export const { useGetMapDataQuery, useGetRecommendationsMutation, useLazyGetCellLocationQuery } =
  networkMapApi;

/**
 * One constant object, so the hook returns the same texts on each render while the server has
 * given none.
 */
const NO_TEXTS = {};

/** The server's texts and reports. Everything works without them. */
export function useMapExtendedData(): Required<MapExtendedData> {
  // There is no data before the first answer arrives, so the defaults apply during loading too.
  const { texts = NO_TEXTS, analytics = OWN_ANALYTICS } =
    networkMapApi.useGetMapExtendedDataQuery().data ?? {};
  return { texts, analytics };
}

const slice = createSlice({
  name: "networkMap",
  initialState: { wasStatusTrayShown: false },
  reducers: {
    // Assigning is fine here: createSlice runs reducers through Immer, which makes a new state
    // from the change.
    statusTrayShown(state) {
      state.wasStatusTrayShown = true;
    },
  },
});

// The store has no networkMap part before this runs, and the selector answers false in that case.
reducerManager.registerReducer("networkMap", slice.reducer);

export const { statusTrayShown } = slice.actions;

/** Since the customer signed in. */
export const selectWasStatusTrayShown = (state: { networkMap?: { wasStatusTrayShown: boolean } }) =>
  state.networkMap?.wasStatusTrayShown ?? false;
