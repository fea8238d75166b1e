/*
 * Keeps the early-order action in a slice that joins the shared store as soon as this module is
 * loaded. Changes go out through the dispatch of the upgrade feature, and the selector reads the
 * value back.
 */
import { reducerManager } from "@quarvel/core/store";
import { upgradeDeviceDispatch } from "@quarvel/features/upgrade/state";
import { createSlice, type PayloadAction } from "@reduxjs/toolkit";

interface PriceSummaryState {
  /** "ppo" once an early-order link has led to an upgrade. It belongs to whoever came by that link. */
  deepLinkAction?: string;
}

const initialState: PriceSummaryState = {};

const slice = createSlice({
  name: "nativePdpPriceSummaryCard",
  initialState,
  reducers: {
    setDeepLinkAction: (state, { payload }: PayloadAction<string | undefined>) => {
      state.deepLinkAction = payload;
    },
  },
});

reducerManager.registerReducer("nativePdpPriceSummaryCardReducer", slice.reducer);

export const { setDeepLinkAction } = slice.actions;
export const priceSummaryCardDispatch = upgradeDeviceDispatch;

/**
 * A store without this slice reads as undefined, just like one in which no action was set.
 */
export const priceSummarySelector = (state: { nativePdpPriceSummaryCardReducer?: PriceSummaryState }) =>
  state.nativePdpPriceSummaryCardReducer?.deepLinkAction;
