import { logger } from "@quarvel/core/logger";
import { getAppDispatch, type RootState, reducerManager } from "@quarvel/core/store";
import { realTimeUpdateService, UpdateTriggers } from "@quarvel/frame/pages/real-time-updates";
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

let isOwnChange = false;

/** Tells the other pages. Those of the visit show how its change ended, and read it again when that is closed. */
export function announceOwnChange(): void {
  isOwnChange = true;
  // All are told before the call returns.
  void realTimeUpdateService.invokeRefresh(UpdateTriggers.TECH_APPOINTMENT_UPDATED);
  isOwnChange = false;
}

/** Hears of a visit that was changed elsewhere, as in a chat that lies over its page. Gives back the way out. */
export const onChangeElsewhere = (listener: () => void) =>
  realTimeUpdateService.subscribeToInvokeRefresh((trigger) => {
    if (trigger === UpdateTriggers.TECH_APPOINTMENT_UPDATED && !isOwnChange) listener();
  });
