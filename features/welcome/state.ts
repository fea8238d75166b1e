/*
 * Keeps one boolean of the welcome page in the app's store: the action writes it and the selector
 * reads it back. Loading the module registers the reducer under STORE_KEY, and the selector looks
 * under the same key, so the two must stay in step.
 */
import { reducerManager } from "@quarvel/core/store";
import { createSlice, type PayloadAction } from "@reduxjs/toolkit";

const STORE_KEY = "homeUnauthenticatedReducer";

interface HomeUnauthenticatedState {
  /** The page's cards have begun to enter: their pictures may follow. */
  syncWelcomePageAnimation: boolean;
}

const HomeUnauthenticated = createSlice({
  name: "homeUnauthenticated",
  initialState: { syncWelcomePageAnimation: false } as HomeUnauthenticatedState,
  reducers: {
    setNewWelcomePageAnimationSync(state, { payload }: PayloadAction<boolean>) {
      state.syncWelcomePageAnimation = payload;
    },
  },
});

reducerManager.registerReducer(STORE_KEY, HomeUnauthenticated.reducer, { isKept: true });

export const { setNewWelcomePageAnimationSync } = HomeUnauthenticated.actions;

/**
 * Gives false while the slice is absent from the state, so a caller gets a boolean either way.
 */
export const syncWelcomePageAnimationSelector = (state: Record<string, unknown>) =>
  (state[STORE_KEY] as HomeUnauthenticatedState | undefined)?.syncWelcomePageAnimation ?? false;
