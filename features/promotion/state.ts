/*
 * Holds the promotion's two pieces of store state: the fetched message, cached by a query service,
 * and a status that says whether it may still be shown. Importing the module registers both with
 * the store as a side effect. The hook that decides on showing reads the status through the
 * selector and skips the query once it is inactive.
 */
import { QUERY_API_ROUTES } from "@quarvel/core/config";
import { baseQuery, createQueryApi } from "@quarvel/core/network";
import { reducerManager, registerQueryService } from "@quarvel/core/store";
import { createSlice, type PayloadAction } from "@reduxjs/toolkit";
import { type PromotionInfo, PromotionModalStatus } from "./promotion";

const { url, promotionInfo } = QUERY_API_ROUTES.PROMOTION;

const promotionApi = createQueryApi({
  reducerPath: "promotionApi",
  baseQuery: baseQuery({ baseUrl: url }),
  endpoints: (build) => ({
    getPromotionModalInfo: build.query<PromotionInfo, { promotionId: string }>({
      // `params` becomes the query string, so the id travels as `?promotionId=…`.
      query: (params) => ({ url: promotionInfo, params }),
    }),
  }),
});

registerQueryService(promotionApi);

export const { useGetPromotionModalInfoQuery } = promotionApi;

const STORE_KEY = "promotionReducer";

interface PromotionState {
  moadlStatus: PromotionModalStatus;
}

/**
 * Starts as `ACTIVE`, so a fresh run may show a promotion without any action being dispatched
 * first.
 */
const promotionSlice = createSlice({
  name: "promotion",
  initialState: { moadlStatus: PromotionModalStatus.ACTIVE } as PromotionState,
  reducers: {
    setModalStatus(state, { payload }: PayloadAction<PromotionModalStatus>) {
      state.moadlStatus = payload;
    },
  },
});

// A promotion that was closed stays so until the app starts again, whoever signs in.
reducerManager.registerReducer(STORE_KEY, promotionSlice.reducer, { isKept: true });

export const { setModalStatus } = promotionSlice.actions;

/**
 * Gives `undefined` while the reducer's slice is absent from the state, which callers comparing
 * with `ACTIVE` treat as inactive.
 */
export const selectPromotionModalStatus = (state: Record<string, unknown>) =>
  (state[STORE_KEY] as PromotionState | undefined)?.moadlStatus;
