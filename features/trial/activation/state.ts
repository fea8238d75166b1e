import type { FormResponse } from "@quarvel/core/analytics";
import { QUERY_API_ROUTES } from "@quarvel/core/config";
import { featureFlagsManager } from "@quarvel/core/flags";
import { isCurrentLanguageSpanish } from "@quarvel/core/i18n";
import { baseQuery, createQueryApi, type QueryArgs, RequestMethod } from "@quarvel/core/network";
import { reducerManager, registerQueryService } from "@quarvel/core/store";
import { trialContents } from "@quarvel/features/trial/contents";
import type { TrialFeed } from "@quarvel/features/trial/names";
import {
  isTryQuarvelV2Enabled,
  type TrialActivationData,
  trialLengthInDays,
} from "@quarvel/features/trial/state";
import { createSlice, type PayloadAction } from "@reduxjs/toolkit";
import { overBuiltIn, type SentFeed } from "./overBuiltIn";
import type { ActivationCodeAnswer, ActivationCodeRequest, TrialActivationRequest } from "./records";

const { baseUrl, feed, feedV2, createProfile, activationCode, resetDeviceCheck } =
  QUERY_API_ROUTES.TRY_QUARVEL;

/** Without the service's words the pages have their own, so nobody waits long for them. */
const FEED_TIMEOUT_MS = 6000;

/** A request about the phone's trial, whoever is signed in. */
function change(url: string, body: object): QueryArgs {
  const isOn = featureFlagsManager.getFeatureFlag;
  return {
    url,
    method: RequestMethod.POST,
    body,
    outlivesSession: true,
    useShapeHeaders: isOn("SVC_TRYQUARVEL_USE_SHAPE_HEADERS"),
    useAkamaiHeaders: isOn("SVC_TRYQUARVEL_USE_AKAMAI_HEADERS"),
  };
}

export const tryQuarvelApi = createQueryApi({
  reducerPath: "tryQuarvelApi",
  baseQuery: baseQuery({ baseUrl }),
  endpoints: (build) => ({
    getTryQuarvelFeed: build.query<TrialFeed, { isSpanish: boolean }>({
      async queryFn({ isSpanish }, _api, _options, ask) {
        const isMock = featureFlagsManager.getFeatureFlag("SVC_TRYQUARVEL_USE_API_MOCK_FEED_V2");
        const isNewer = isMock || isTryQuarvelV2Enabled();
        const builtIn = trialContents({ isSpanish, isNewer, days: trialLengthInDays() });
        if (isMock) return { data: builtIn };
        const url = isNewer ? feedV2 : feed;
        const { data } = await ask({ url, outlivesSession: true, timeout: FEED_TIMEOUT_MS, retryCount: 0 });
        return { data: overBuiltIn(builtIn, data as SentFeed | undefined) };
      },
    }),
    // Changes, and none of them a query: the store would keep who registered, and a trial that was reset.
    createProfile: build.mutation<TrialActivationData, TrialActivationRequest>({
      query: (request) => change(createProfile, request),
      extraOptions: { field: "iccid" },
    }),
    getActivationCode: build.mutation<ActivationCodeAnswer, ActivationCodeRequest>({
      query: (request) => change(activationCode, request),
    }),
    resetDeviceCheck: build.mutation<unknown, object>({
      query: (request) => change(resetDeviceCheck, request),
    }),
  }),
});

registerQueryService(tryQuarvelApi, { isKept: true });

const { useGetTryQuarvelFeedQuery } = tryQuarvelApi;

/** What one of the trial's pages says; nothing while that is on its way. */
export const useTrialPage = <Name extends keyof TrialFeed>(name: Name): TrialFeed[Name] | undefined =>
  useGetTryQuarvelFeedQuery({ isSpanish: isCurrentLanguageSpanish() }).data?.[name];

interface TryQuarvelState {
  /** Kept for as long as the registration may have to be sent again. */
  activationRequest?: TrialActivationRequest;
  activationAnalyticsFormResponse?: FormResponse;
}

const STORE_KEY = "tryQuarvelReducer";

const tryQuarvelSlice = createSlice({
  name: "tryQuarvel",
  initialState: {} as TryQuarvelState,
  reducers: {
    setActivationRequest(state, { payload }: PayloadAction<TrialActivationRequest>) {
      state.activationRequest = payload;
    },
    clearActivationRequest(state) {
      state.activationRequest = undefined;
    },
    setActivationAnalyticsFormResponse(state, { payload }: PayloadAction<FormResponse>) {
      state.activationAnalyticsFormResponse = payload;
    },
  },
});

reducerManager.registerReducer(STORE_KEY, tryQuarvelSlice.reducer);

export const { setActivationRequest, clearActivationRequest, setActivationAnalyticsFormResponse } =
  tryQuarvelSlice.actions;

const stateOf = (store: Record<string, unknown>) => store[STORE_KEY] as TryQuarvelState;

export const tryQuarvelActivationRequestSelector = (store: Record<string, unknown>) =>
  stateOf(store).activationRequest;
export const activationAnalyticsFormResponseSelector = (store: Record<string, unknown>) =>
  stateOf(store).activationAnalyticsFormResponse;
