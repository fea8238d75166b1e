import { reducerManager } from "@quarvel/core/store";
import { createSlice, type PayloadAction } from "@reduxjs/toolkit";

/** Amounts are bytes. */
export interface DayUsage {
  dateTimeStamp: number;
  adjustedValue: number;
  downloadValue: number;
  uploadValue: number;
}

export interface DeviceDayUsage extends DayUsage {
  label: string;
  type: string;
}

export interface Last31Days {
  home: DayUsage[];
  /** By MAC address. */
  devices: Record<string, DeviceDayUsage[]>;
}

const initialState: Last31Days = { home: [], devices: {} };

const last31DaysSlice = createSlice({
  name: "last31DaysUsage",
  initialState,
  reducers: { setLast31DaysUsage: (_state, { payload }: PayloadAction<Last31Days>) => payload },
});

reducerManager.registerReducer("last31DaysUsage", last31DaysSlice.reducer);

interface StoreWithUsage {
  last31DaysUsage?: Last31Days;
}

export const { setLast31DaysUsage } = last31DaysSlice.actions;

export const selectLast31DaysUsageData = (state: StoreWithUsage) =>
  (state.last31DaysUsage ?? initialState).home;

export const selectLast31DaysDevicesUsageData = (state: StoreWithUsage) =>
  (state.last31DaysUsage ?? initialState).devices;
