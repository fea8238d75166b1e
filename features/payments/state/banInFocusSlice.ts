/*
 * Holds what the account page hands to its bill cards: a service name, a visited mark and the
 * clicked account. Importing the module registers the reducer.
 */
import { reducerManager } from "@quarvel/core/store";
import { createSlice, type PayloadAction } from "@reduxjs/toolkit";

/** Which account the account page shows, as far as its bill cards need to know. */
interface BanInFocusSession {
  serviceName?: string;
  isCardVisited: boolean;
  clickedBan?: string;
}

const initialState: BanInFocusSession = { isCardVisited: false };

const slice = createSlice({
  name: "accountLanderBanInFocusSession",
  initialState,
  reducers: {
    setServiceName(state, { payload }: PayloadAction<string>) {
      state.serviceName = payload;
    },
    // Goes one way: no reducer here sets the mark back to false.
    markBanInFocusCardVisited(state) {
      state.isCardVisited = true;
    },
    markBanClicked(state, { payload }: PayloadAction<string>) {
      state.clickedBan = payload;
    },
  },
});

reducerManager.registerReducer(slice.name, slice.reducer);

export const { setServiceName, markBanInFocusCardVisited, markBanClicked } = slice.actions;
