import {
  createGetScopedSelector,
  createScopedSelector,
  getLocalSelectorCreator,
  getScopedDispatch,
  reducerManager,
} from "@quarvel/core/store";
import { createSlice, type PayloadAction } from "@reduxjs/toolkit";

/** The account (BAN) and line (CTN) that the customer last chose; a missing part is an empty text. */
interface DeviceInFocus {
  ctn: string;
  ban: string;
}

interface DeviceInFocusState {
  deviceInFocus?: DeviceInFocus;
  /** The back end, and with it every web page, knows the current value. */
  updatedForWeb: boolean;
}

const STORE_KEY = "deviceInFocusReducer";
const initialState: DeviceInFocusState = { updatedForWeb: false };

const slice = createSlice({
  name: "deviceInFocus",
  initialState,
  reducers: {
    setDeviceInFocus: (state, { payload }: PayloadAction<DeviceInFocus>) => {
      state.deviceInFocus = payload;
      state.updatedForWeb = false;
    },
    setDeviceInFocusUpdatedForWeb: (state, { payload }: PayloadAction<boolean>) => {
      state.updatedForWeb = payload;
    },
    clearDeviceInFocus: () => initialState,
  },
});

export const { setDeviceInFocus, setDeviceInFocusUpdatedForWeb, clearDeviceInFocus } = slice.actions;

const stateOf = createScopedSelector((state): DeviceInFocusState => state[STORE_KEY] ?? initialState);

export const deviceInFocusSelector = getLocalSelectorCreator(stateOf)(({ deviceInFocus }) => deviceInFocus);
export const deviceInFocusUpdatedForWebSelector = getLocalSelectorCreator(stateOf)(
  ({ updatedForWeb }) => updatedForWeb,
);

/** Reads the current state once, outside a screen. */
export const selectDeviceInFocus = createGetScopedSelector();
export const deviceInFocusDispatch = getScopedDispatch();

/** What analytics attach to their events. */
export const getDeviceInFocusBan = () => selectDeviceInFocus(deviceInFocusSelector)?.ban ?? "";

export function registerDeviceInFocusReducer() {
  reducerManager.registerReducer(STORE_KEY, slice.reducer);
}
