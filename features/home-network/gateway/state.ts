import { type RootState, reducerManager } from "@quarvel/core/store";
import type { RouterStatus } from "@quarvel/features/home-network/names";
import { createSlice, type PayloadAction } from "@reduxjs/toolkit";

interface GatewayState {
  /** Of a reboot that was started without an account; the others are in the accounts' status records. */
  routerStatus?: RouterStatus;
}

const initialState: GatewayState = {};

const slice = createSlice({
  name: "domivo",
  initialState,
  reducers: {
    setDomivoRouterStatus(state, { payload }: PayloadAction<RouterStatus>) {
      state.routerStatus = payload;
    },
  },
});

reducerManager.registerReducer("domivoReducer", slice.reducer);

export const { setDomivoRouterStatus } = slice.actions;

export const selectDomivo = (state: RootState): GatewayState => state.domivoReducer ?? initialState;
