/*
 * Keeps the phone that is handed in, in a slice that joins the app's store when this module is
 * first imported. `setTradeInTarget` writes it and `targetModelDetailsSelector` reads it.
 */
import { getAppDispatch, type RootState, reducerManager } from "@quarvel/core/store";
import { createSlice, type PayloadAction } from "@reduxjs/toolkit";
import type { TradeInModelDetails } from "./types";

interface TradeinState {
  /** The phone that is handed in. */
  targetModelDetails: TradeInModelDetails;
}

export const tradeinInitialState: TradeinState = { targetModelDetails: {} };

const tradeinSlice = createSlice({
  name: "tradein",
  initialState: tradeinInitialState,
  reducers: {
    // Replaces the whole phone and merges nothing, so `{}` clears it.
    setTargetModelDetails(state, { payload }: PayloadAction<TradeInModelDetails>) {
      state.targetModelDetails = payload;
    },
  },
});

reducerManager.registerReducer("tradeinReducer", tradeinSlice.reducer);

const { setTargetModelDetails } = tradeinSlice.actions;

export const setTradeInTarget = (details: TradeInModelDetails) =>
  void getAppDispatch()(setTargetModelDetails(details));

/**
 * The key must match the registered name. Before the slice is there, the shared initial object is
 * returned, so repeated reads give the same reference.
 */
export const targetModelDetailsSelector = (state: RootState): TradeInModelDetails =>
  (state as { tradeinReducer?: TradeinState }).tradeinReducer?.targetModelDetails ??
  tradeinInitialState.targetModelDetails;
