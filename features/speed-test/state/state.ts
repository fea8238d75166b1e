/*
 * Keeps the speed test's data in the store, in two separate parts. A slice holds the engine's
 * latest quick and full results and which of them came last. A query API loads the plan's data and
 * the past tests for an account, and brings differing history answers into one shape before they
 * are cached. Both parts register themselves when the module is imported. The refresh functions
 * mark cached answers as stale, so that those in use are loaded again.
 */
import { QUERY_API_ROUTES } from "@quarvel/core/config";
import { baseQuery, createQueryApi } from "@quarvel/core/network";
import { getAppDispatch, type RootState, reducerManager, registerQueryService } from "@quarvel/core/store";
import {
  type CardAndHistory,
  type CardAndHistoryAnswer,
  type Histories,
  type HomeHistoryEntry,
  type InternetCardAndHistory,
  type SpeedTestMetaData,
  SpeedTestRunTypes,
  type WirelessCardAndHistory,
  type WirelessHistoryEntry,
} from "@quarvel/features/speed-test/names";
import { realTimeUpdateService, UpdateTriggers } from "@quarvel/frame/pages/real-time-updates";
import { createSlice, type PayloadAction } from "@reduxjs/toolkit";
import type { EngineResult } from "./engineResult";

/**
 * The two results are kept side by side: a new quick test leaves the full one in place, and the
 * type tells which is newer.
 */
interface LatestResults {
  quickSpeedTestData?: EngineResult;
  fullSpeedTestData?: EngineResult;
  lastRunSpeedTestType?: SpeedTestRunTypes;
}

const initialState: LatestResults = {};

const speedTestSlice = createSlice({
  name: "speedTest",
  initialState,
  reducers: {
    // Result and type are set in the same action, so no reader sees a new result with the old
    // type. Assigning to state is fine here, because Redux Toolkit turns it into an immutable
    // update.
    setQuickSpeedTestData(state, { payload }: PayloadAction<EngineResult>) {
      state.quickSpeedTestData = payload;
      state.lastRunSpeedTestType = SpeedTestRunTypes.QUICK;
    },
    setFullSpeedTestData(state, { payload }: PayloadAction<EngineResult>) {
      state.fullSpeedTestData = payload;
      state.lastRunSpeedTestType = SpeedTestRunTypes.FULL;
    },
  },
});

reducerManager.registerReducer("speedTestReducer", speedTestSlice.reducer);

export const { setFullSpeedTestData, setQuickSpeedTestData } = speedTestSlice.actions;

/**
 * The slice may be absent from the state, and then the constant initial state stands in, so the
 * selectors below give undefined and do not throw.
 */
const results = (state: RootState): LatestResults => state.speedTestReducer ?? initialState;

export const selectQuickSpeedTestData = (state: RootState) => results(state).quickSpeedTestData;
export const selectFullSpeedTestData = (state: RootState) => results(state).fullSpeedTestData;
export const selectLastRunSpeedTestType = (state: RootState) => results(state).lastRunSpeedTestType;

const { baseUrl, metaData, internetHistory, wirelessHistory } = QUERY_API_ROUTES.SPEED_TEST;

/** What the answer tells of past tests, by what was tested. A bare list stands in for the side that was asked for. */
const withHistories =
  <Entry>(side: keyof Histories<Entry>) =>
  ({ history, internet, device, ...answer }: CardAndHistoryAnswer<Entry>): CardAndHistory<Entry> => {
    // Histories may stand at the top level of the answer. They are taken out of the rest here and
    // moved under history.
    const sides: Histories<Entry> = { internet, device };
    // With an object, its own sides win over those of the top level. A missing or null history
    // lands here too and adds nothing.
    if (!Array.isArray(history)) return { ...answer, history: { ...sides, ...history } };
    // For side "internet" and a list of two tests, internet becomes { data: [both] }, unless the
    // answer already named that side. An empty list leaves the side unset.
    if (history.length > 0) sides[side] ??= { data: history };
    return { ...answer, history: sides };
  };

/** Each is asked with the account's number. */
const speedTestApi = createQueryApi({
  reducerPath: "speedTestApi",
  baseQuery: baseQuery({ baseUrl }),
  tagTypes: ["history", "metaData"],
  // The account number is each query's argument and so part of its cache key, which keeps the
  // answers of different accounts apart. Both histories carry the same tag and go stale together,
  // while the plan's data has its own.
  endpoints: (build) => ({
    speedTestMetaData: build.query<SpeedTestMetaData, string>({
      query: (ban) => ({ url: metaData, params: { ban } }),
      providesTags: ["metaData"],
    }),
    internetSpeedTestCardAndHistory: build.query<InternetCardAndHistory, string>({
      query: (ban) => ({ url: internetHistory, params: { ban } }),
      transformResponse: withHistories<HomeHistoryEntry>("internet"),
      providesTags: ["history"],
    }),
    wlsSpeedTestCardAndHistory: build.query<WirelessCardAndHistory, string>({
      query: (ban) => ({ url: wirelessHistory, params: { ban } }),
      transformResponse: withHistories<WirelessHistoryEntry>("device"),
      providesTags: ["history"],
    }),
  }),
});

registerQueryService(speedTestApi);

export const {
  useInternetSpeedTestCardAndHistoryQuery,
  useSpeedTestMetaDataQuery,
  useWlsSpeedTestCardAndHistoryQuery,
} = speedTestApi;

/** From the cache when it is there; nothing when it cannot be had. */
export async function getSpeedTestMetaData(ban: string): Promise<SpeedTestMetaData | undefined> {
  // Without a subscription this call does not hold the entry in the cache, so nobody has to
  // release it afterwards.
  const asked = speedTestApi.endpoints.speedTestMetaData.initiate(ban, { subscribe: false });
  // A failed request does not reject this promise. It resolves with an error and the caller gets
  // undefined.
  return (await getAppDispatch()(asked)).data;
}

export function refreshSpeedTestMetaData(): void {
  // Entries that a component is using are fetched again at once. Unused ones are dropped and load
  // on their next use.
  getAppDispatch()(speedTestApi.util.invalidateTags(["metaData"]));
}

/** The back end has one test more: histories and cards are loaded again. */
export function refreshSpeedTests(): void {
  // Covers the home's and the wireless history alike, for whichever accounts are cached.
  getAppDispatch()(speedTestApi.util.invalidateTags(["history"]));
  // The tag reaches this API's cache only. Whatever else depends on a finished test is told
  // through the update service.
  realTimeUpdateService.invokeRefresh(UpdateTriggers.SPEED_TEST_COMPLETED);
}
