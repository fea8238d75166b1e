/*
 * Holds the server's data for the dashboard in one slice of the store, with selectors that also
 * work before anything has come. Data arrives through `setMsdbData`, in whole or in part.
 */
import { type RootState, reducerManager } from "@quarvel/core/store";
import { createSlice, type PayloadAction } from "@reduxjs/toolkit";
import type { MsdbLabels, RedesignLabels, RingmoatSettingsContent } from "./labels";

export interface MsdbData {
  securityDashboardOverview?: {
    totalDevices?: number;
    /** Call blocking. */
    ringmoat?: { activeDevices?: number };
    mobileSecurity?: { activeDevices?: number };
  };
  securityDashboardLabels?: MsdbLabels;
  redesignLabels?: RedesignLabels;
  settingsContent?: RingmoatSettingsContent;
  /** Where the card stood that led to the dashboard. */
  securityDashboardIndex?: number;
}

/**
 * Merges by top-level key: `{ securityDashboardIndex: 2 }` leaves the labels alone, but a new
 * overview replaces the old one entirely, nested counts included.
 */
const slice = createSlice({
  name: "msdb",
  initialState: {} as MsdbData,
  reducers: { setMsdbData: (state, { payload }: PayloadAction<MsdbData>) => ({ ...state, ...payload }) },
});

// Runs on import. The selectors allow for a state in which this reducer has no entry.
reducerManager.registerReducer("msdbReducer", slice.reducer);

export const { setMsdbData } = slice.actions;

/**
 * One shared object, since a new `{}` from each call would look like a change to subscribers that
 * compare by reference.
 */
const NO_LABELS: MsdbLabels = {};

const selectMsdb = (state: RootState): MsdbData | undefined => state.msdbReducer;

export const selectSecurityDashboardOverview = (state: RootState) =>
  selectMsdb(state)?.securityDashboardOverview;
export const selectMsdbRedesignLabels = (state: RootState) => selectMsdb(state)?.redesignLabels;
export const selectSecurityDashboardIndex = (state: RootState) =>
  selectMsdb(state)?.securityDashboardIndex ?? 0;
export const selectMsdbSettingsContent = (state: RootState) => selectMsdb(state)?.settingsContent;
export const selectMsdbLabels = (state: RootState): MsdbLabels =>
  selectMsdb(state)?.securityDashboardLabels ?? NO_LABELS;
