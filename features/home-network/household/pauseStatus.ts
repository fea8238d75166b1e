import { getAppDispatch, type RootState, reducerManager } from "@quarvel/core/store";
import { createSlice, type PayloadAction } from "@reduxjs/toolkit";

interface PauseStatus {
  pauseDuration?: string;
  /** A pause or a resume is under way, whichever screen has sent it. */
  isLoading?: boolean;
}

/** By a profile's id, a device's MAC address or a line's ten digits. */
const initialState: { profileDevicestate: Record<string, PauseStatus> | null } = { profileDevicestate: null };

const profileDeviceStatus = createSlice({
  name: "profileDeviceStatus",
  initialState,
  reducers: {
    setProfileDeviceState(state, { payload }: PayloadAction<{ differentID: string; newState: PauseStatus }>) {
      const { differentID, newState } = payload;
      state.profileDevicestate ??= {};
      state.profileDevicestate[differentID] = { ...state.profileDevicestate[differentID], ...newState };
    },
  },
});

reducerManager.registerReducer("profileDeviceStatusReducer", profileDeviceStatus.reducer);

export function dispatchProfileDeviceStateInfo(differentID: string, newState: PauseStatus): void {
  getAppDispatch()(profileDeviceStatus.actions.setProfileDeviceState({ differentID, newState }));
}

export const selectProfileDeviceState = (state: RootState): Record<string, PauseStatus> | null =>
  state.profileDeviceStatusReducer?.profileDevicestate ?? null;
