import { logger } from "@quarvel/core/logger";
import { getAppDispatch, type RootState, reducerManager } from "@quarvel/core/store";
import { createSlice, type PayloadAction } from "@reduxjs/toolkit";
import type { AppointmentInfo } from "./appointment";
import { getAppointmentSummary } from "./appointmentService";

interface AppointmentInfoState {
  ban?: string;
  data?: AppointmentInfo;
  isLoading: boolean;
}

const initialState: AppointmentInfoState = { isLoading: false };

const slice = createSlice({
  name: "appointmentInfo",
  initialState,
  reducers: {
    clearAppointmentInfoData: () => initialState,
    setAppointmentInfoIsLoading(state, { payload }: PayloadAction<boolean>) {
      state.isLoading = payload;
    },
    setAppointmentInfoData: (_, { payload }: PayloadAction<{ ban: string; data?: AppointmentInfo }>) => ({
      ...payload,
      isLoading: false,
    }),
  },
});

reducerManager.registerReducer("appointmentInfoReducer", slice.reducer);

const { clearAppointmentInfoData, setAppointmentInfoIsLoading, setAppointmentInfoData } = slice.actions;

export const selectAppointmentInfo = (state: RootState): AppointmentInfoState =>
  state.appointmentInfoReducer ?? initialState;

let latestFetch = 0;

/** Puts the account's appointment in the place of the stored one, which may be out of date. */
export async function fetchSchedule(ban: string): Promise<void> {
  const dispatch = getAppDispatch();
  dispatch(clearAppointmentInfoData());
  dispatch(setAppointmentInfoIsLoading(true));
  const thisFetch = ++latestFetch;
  const [error, data] = await getAppointmentSummary(ban);
  if (error) logger.warn(error.message);
  if (thisFetch === latestFetch) dispatch(setAppointmentInfoData({ ban, data }));
}
