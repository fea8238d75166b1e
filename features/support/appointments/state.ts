import { logger } from "@quarvel/core/logger";
import { NotSent } from "@quarvel/core/network";
import { getAppDispatch, getAppSelector, type RootState, reducerManager } from "@quarvel/core/store";
import { getErrorStatus, isNotThere } from "@quarvel/core/utils/pure";
import { selectInternetAccount } from "@quarvel/features/support/state";
import { realTimeUpdateService, UpdateTriggers } from "@quarvel/frame/pages/real-time-updates";
import { createSlice, type PayloadAction } from "@reduxjs/toolkit";
import type { AppointmentInfo } from "./appointment";
import { getAppointmentSummary } from "./appointmentService";

interface AppointmentInfoState {
  ban?: string;
  data?: AppointmentInfo;
  isLoading: boolean;
  /** The visit was changed on one of its own pages, which shows how that ended before the visit is read again. */
  isOutdated?: boolean;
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
    appointmentChanged(state) {
      state.isOutdated = true;
    },
  },
});

reducerManager.registerReducer("appointmentInfoReducer", slice.reducer);

const { clearAppointmentInfoData, setAppointmentInfoIsLoading, setAppointmentInfoData, appointmentChanged } =
  slice.actions;

export const selectAppointmentInfo = (state: RootState): AppointmentInfoState =>
  state.appointmentInfoReducer ?? initialState;

let latestFetch = 0;

/** Whoever has no home internet is refused, and has no visit either. To anybody else a 403 tells nothing of it. */
function saysNone(error: unknown): boolean {
  const hasInternet = Boolean(getAppSelector(selectInternetAccount));
  return isNotThere(error) && !(hasInternet && getErrorStatus(error) === 403);
}

/** Puts the account's appointment in the place of the stored one, which may be out of date. */
export async function fetchSchedule(ban: string): Promise<void> {
  const dispatch = getAppDispatch();
  dispatch(clearAppointmentInfoData());
  dispatch(setAppointmentInfoIsLoading(true));
  const thisFetch = ++latestFetch;
  const [error, data] = await getAppointmentSummary(ban);
  if (error) logger.warn(error.message);
  const found = saysNone(error?.cause) ? {} : data;
  if (thisFetch === latestFetch) dispatch(setAppointmentInfoData({ ban, data: found }));
}

/** For a visit that is on screen, and stays there meanwhile: its technician may be on the way by now. */
export async function refreshSchedule(ban: string): Promise<void> {
  const thisFetch = ++latestFetch;
  const [error, data] = await getAppointmentSummary(ban);
  if (error) logger.warn(error.message);
  else if (thisFetch === latestFetch) getAppDispatch()(setAppointmentInfoData({ ban, data }));
}

/** Tells the other pages. Those of the visit call `fetchIfOutdated` once the customer has seen how the change ended. */
export function announceOwnChange(error?: Error): void {
  // A refusal tells too: the visit may have been moved or cancelled before, by phone or on the web.
  if (error instanceof NotSent) return;
  getAppDispatch()(appointmentChanged());
  void realTimeUpdateService.invokeRefresh(UpdateTriggers.TECH_APPOINTMENT_UPDATED);
}

export function fetchIfOutdated(ban: string): void {
  if (getAppSelector(selectAppointmentInfo).isOutdated) void fetchSchedule(ban);
}

/** Hears of a visit that was changed elsewhere, as in a chat that lies over its page. Gives back the way out. */
export const onChangeElsewhere = (listener: () => void) =>
  realTimeUpdateService.subscribeToInvokeRefresh((trigger) => {
    const isOwn = getAppSelector(selectAppointmentInfo).isOutdated;
    if (trigger === UpdateTriggers.TECH_APPOINTMENT_UPDATED && !isOwn) listener();
  });
