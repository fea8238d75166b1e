import { type RootState, reducerManager } from "@quarvel/core/store";
import { createSlice, type PayloadAction } from "@reduxjs/toolkit";

export interface MsdbData {
  securityDashboardOverview?: {
    totalDevices?: number;
    /** Call blocking. */
    ringmoat?: { activeDevices?: number };
    mobileSecurity?: { activeDevices?: number };
  };
  redesignLabels?: Record<string, string | undefined>;
}

const slice = createSlice({
  name: "msdb",
  initialState: {} as MsdbData,
  reducers: { setMsdbData: (state, { payload }: PayloadAction<MsdbData>) => ({ ...state, ...payload }) },
});

reducerManager.registerReducer("msdbReducer", slice.reducer);

export const { setMsdbData } = slice.actions;

const selectMsdb = (state: RootState): MsdbData | undefined => state.msdbReducer;

export const selectSecurityDashboardOverview = (state: RootState) =>
  selectMsdb(state)?.securityDashboardOverview;
export const selectMsdbRedesignLabels = (state: RootState) => selectMsdb(state)?.redesignLabels;
