/*
 * Keeps one refresh record for the whole app: its line, its stage and how it ended. refreshStarted
 * opens it, setRefreshStage or refreshFailed settles it, and a reset clears it. With only one
 * record, selectRefreshOf has to compare the line, while selectIsAnyRefreshing ignores it.
 */
import { reducerManager } from "@quarvel/core/store";
import { createSlice, type PayloadAction } from "@reduxjs/toolkit";
import { RefreshStage } from "./refreshStages";

/** The one refresh that runs, or the last one's outcome. */
interface RefreshConnection {
  ctn?: string;
  refreshStage: RefreshStage;
  canRetry: boolean;
  /** It ended in the error stage, and has most likely worked all the same. */
  isLikely?: boolean;
}

/**
 * selectRefreshOf returns this very object for other lines. A new one on each call would look like
 * a change to the components that select it.
 */
const initialState: RefreshConnection = { refreshStage: RefreshStage.INITIATION, canRetry: true };

const slice = createSlice({
  name: "refreshConnection",
  initialState,
  reducers: {
    // Only the same line in the error stage makes a start a retry: if line A failed, starting A
    // gives canRetry false, while starting B gives true. Returning a new object also drops
    // isLikely from the attempt before.
    refreshStarted(state, { payload: ctn }: PayloadAction<string>): RefreshConnection {
      const isRetry = state.ctn === ctn && state.refreshStage === RefreshStage.ERROR;
      return { ctn, refreshStage: RefreshStage.PROGRESS, canRetry: !isRetry };
    },
    setRefreshStage(state, { payload }: PayloadAction<RefreshStage>) {
      state.refreshStage = payload;
    },
    refreshFailed(state, { payload: isLikely }: PayloadAction<boolean>) {
      state.refreshStage = RefreshStage.ERROR;
      state.isLikely = isLikely;
    },
    resetRefreshConnectionSlice: () => initialState,
  },
});

// The key must match the field in Store; under another name the selectors would find no record and
// show every line as not started.
reducerManager.registerReducer("refreshConnectionReducer", slice.reducer);

export const { refreshFailed, refreshStarted, setRefreshStage, resetRefreshConnectionSlice } = slice.actions;

interface Store {
  refreshConnectionReducer?: RefreshConnection;
}

/** To every other line, nothing has happened. */
export const selectRefreshOf = ({ refreshConnectionReducer: refresh }: Store, ctn: string) =>
  refresh?.ctn === ctn ? refresh : initialState;

export const selectIsAnyRefreshing = (store: Store) =>
  store.refreshConnectionReducer?.refreshStage === RefreshStage.PROGRESS;
