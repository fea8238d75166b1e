import {
  createGetScopedSelector,
  createScopedSelector,
  getScopedDispatch,
  reducerManager,
} from "@quarvel/core/store";
import { createSlice, type PayloadAction } from "@reduxjs/toolkit";

/** The account (BAN) and line (CTN) that the customer last chose; a missing part is an empty text. */
export interface DeviceInFocus {
  ctn: string;
  ban: string;
}

export interface DeviceInFocusState {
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
    },
    setDeviceInFocusUpdatedForWeb: (state, { payload }: PayloadAction<boolean>) => {
      state.updatedForWeb = payload;
    },
    clearDeviceInFocus: () => initialState,
  },
});

export const { setDeviceInFocus, setDeviceInFocusUpdatedForWeb, clearDeviceInFocus } = slice.actions;

type State = { [STORE_KEY]?: DeviceInFocusState };

export const deviceInFocusSelector = createScopedSelector((state: State) => state[STORE_KEY]?.deviceInFocus);
export const deviceInFocusUpdatedForWebSelector = createScopedSelector(
  (state: State) => state[STORE_KEY]?.updatedForWeb ?? false,
);

/** One read of the current state, outside a screen. */
export function selectDeviceInFocus<Value>(selector: (state: State) => Value): Value {
  return createGetScopedSelector<State>()(selector);
}

export function deviceInFocusDispatch(
  action: ReturnType<(typeof slice.actions)[keyof typeof slice.actions]>,
) {
  getScopedDispatch()?.(action);
}

export function registerDeviceInFocusReducer() {
  reducerManager.registerReducer(STORE_KEY, slice.reducer);
}
