import { reducerManager } from "@quarvel/core/store";
import { type CalendarDay, Tempo } from "@quarvel/core/utils/pure";
import { createSlice, type PayloadAction } from "@reduxjs/toolkit";

/** Amounts are bytes. */
interface DayUsage {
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

/** By BAN, with the day on which it came. */
type Last31DaysState = Partial<Record<string, Last31Days & { day: CalendarDay }>>;

const last31DaysSlice = createSlice({
  name: "last31DaysUsage",
  initialState: {} as Last31DaysState,
  reducers: {
    setLast31DaysUsage: {
      prepare: (days: Last31Days & { ban: string }) => ({ payload: { ...days, day: Tempo.today() } }),
      reducer: (
        state,
        { payload: { ban, ...days } }: PayloadAction<Last31Days & { ban: string; day: CalendarDay }>,
      ) => ({ ...state, [ban]: days }),
    },
  },
});

reducerManager.registerReducer("last31DaysUsage", last31DaysSlice.reducer);

export const { setLast31DaysUsage } = last31DaysSlice.actions;

/** The month that the home page's chart brought along, which spares the usage pages a request. */
export const selectLast31Days = (state: { last31DaysUsage?: Last31DaysState }, ban: string) =>
  state.last31DaysUsage?.[ban];
