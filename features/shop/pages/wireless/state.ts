/*
 * Keeps in the store whether the launch card is shown, starting with true; the action's payload
 * replaces the whole state.
 */
import { reducerManager } from "@quarvel/core/store";
import { createSlice, type PayloadAction } from "@reduxjs/toolkit";

interface LaunchCardState {
  displayCard: boolean;
}

const launchCardSlice = createSlice({
  name: "shopDeviceLaunchCardData",
  initialState: { displayCard: true },
  reducers: { setDisplayCard: (_state, { payload }: PayloadAction<LaunchCardState>) => payload },
});

reducerManager.registerReducer("shopDeviceLaunchCardReducer", launchCardSlice.reducer, { isKept: true });

export const { setDisplayCard } = launchCardSlice.actions;

/**
 * Counts as shown while the store has no such slice, matching the initial state.
 */
export const selectDisplayCard = (state: { shopDeviceLaunchCardReducer?: LaunchCardState }) =>
  state.shopDeviceLaunchCardReducer?.displayCard ?? true;
