/*
 * Keeps two things in the Redux store, the phone's own connection and the progress of the quick
 * test, and fetches the network health rating through RTK Query. A request is logged, posted and
 * passed through readRating, so the cache holds normalized answers; the outcome then goes to
 * analytics. Importing the module registers both the reducer and the query service, so a component
 * that imports the hook finds them in place.
 */
import { AnalyticsManager } from "@quarvel/core/analytics";
import { QUERY_API_ROUTES } from "@quarvel/core/config";
import { logger } from "@quarvel/core/logger";
import { baseQuery, createQueryApi } from "@quarvel/core/network";
import { type RootState, reducerManager, registerQueryService } from "@quarvel/core/store";
import { getErrorMessage, getErrorStatus, until } from "@quarvel/core/utils/pure";
import type { QUARVELConnectionState } from "@quarvel/features/home-network/names";
import { createSlice, type PayloadAction } from "@reduxjs/toolkit";
import { type NetworkHealthRating, type RatingRequest, readRating } from "./rating";

/** What the phone knows of its own connection. */
export interface Situation {
  state: QUARVELConnectionState;
  /** Empty while the phone is offline. */
  detailedType: string;
  /** The Wi-Fi network's name, or the carrier's. */
  serviceName: string;
  wifiSignalStrength: number | null;
  isLocationsEnabled: boolean;
  /** Mobile data, or a Wi-Fi such as another phone's: nothing is measured there that nobody has asked for. */
  isMetered: boolean;
}

export type QuickTestState = "idle" | "running" | "done" | "failed";

interface NetworkHealthState {
  situation?: Situation;
  /** On the present connection: what was measured on another says nothing of it. */
  quickTest: QuickTestState;
}

const initialState: NetworkHealthState = { quickTest: "idle" };

const slice = createSlice({
  name: "networkHealth",
  initialState,
  reducers: {
    setSituation(state, { payload }: PayloadAction<Situation>) {
      state.situation = payload;
    },
    setQuickTest(state, { payload }: PayloadAction<QuickTestState>) {
      state.quickTest = payload;
    },
  },
});

reducerManager.registerReducer("networkHealthReducer", slice.reducer);

export const { setQuickTest, setSituation } = slice.actions;

/**
 * Falls back to initialState when the store holds nothing under this key. That is the same object
 * on every call, so useSelector sees no change and does not render again.
 */
export const selectNetworkHealth = (state: RootState): NetworkHealthState =>
  state.networkHealthReducer ?? initialState;

const eventCode = "myQuarvel_Native_NetworkHealth_System_Rating";
const networkHealthRatingSuccessResponse = { eventCode, statusCode: "0", successFlag: 1 };
const networkHealthRatingFailureRespone = { eventCode, statusCode: "-1", successFlag: 0 };

/** Without the customer's account and line. */
function logRequest({ ban, ctn, ...connection }: RatingRequest) {
  const hasSpeeds = connection.downloadSpeed !== undefined;
  logger.info(
    `NetworkHealth:: NetworkHealthWidget - getNetworkHealthRating query: ${JSON.stringify(connection)}`,
  );
  logger.debug(`NetworkHealth:: NetworkHealthWidget - send speeds in rating api call: ${hasSpeeds}`);
}

const { baseUrl, rating } = QUERY_API_ROUTES.NETWORK_HEALTH;

const networkHealthApi = createQueryApi({
  reducerPath: "networkHealthApi",
  baseQuery: baseQuery({ baseUrl }),
  endpoints: (build) => ({
    getNetworkHealthRating: build.query<NetworkHealthRating, RatingRequest>({
      // A queryFn rather than a plain query, so that a reply which arrived but is no rating can
      // still count as a failure: for {} readRating gives undefined, and the caller gets a
      // CUSTOM_ERROR instead of empty data.
      async queryFn(body, _api, _options, send) {
        logRequest(body);
        const { data: answer, error } = await send({ url: rating, method: "POST", body, retryCount: 1 });
        const data = error ? undefined : readRating(answer);
        return data
          ? { data }
          : { error: error ?? { status: "CUSTOM_ERROR", error: "The answer is no rating" } };
      },
      // Runs for each request that is really sent, not for answers served from the cache, so
      // analytics gets one event a request. until turns a rejection of queryFulfilled into the
      // first item of a pair, which saves a try and catch here.
      async onQueryStarted(_, { queryFulfilled }) {
        const [failure, answer] = await until<{ data: NetworkHealthRating }, { error: unknown }>(
          queryFulfilled,
        );
        if (answer) {
          const optionalData = { newRatingData: answer.data };
          return AnalyticsManager.sendRNSystemEvent({ ...networkHealthRatingSuccessResponse, optionalData });
        }
        // Prefers the status and falls back to the message when there is none.
        const error = getErrorStatus(failure?.error) ?? getErrorMessage(failure?.error);
        AnalyticsManager.sendRNSystemEvent({ ...networkHealthRatingFailureRespone, optionalData: { error } });
        logger.info(`NetworkHealth:: Error in getNetworkHealthRating: ${error}`);
      },
    }),
  }),
});

registerQueryService(networkHealthApi);

export const { useGetNetworkHealthRatingQuery } = networkHealthApi;
