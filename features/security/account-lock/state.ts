/*
 * Keeps what is known of the account locks in the store: the locks themselves, how the last
 * request ended, how far the first fetch has come and whether the customer has proven who they
 * are. The reducer registers itself when this module loads, and the selector gives the initial
 * state where the store has none yet. The setters ignore an undefined payload.
 */
import { type RootState, reducerManager } from "@quarvel/core/store";
import { createSlice, type PayloadAction } from "@reduxjs/toolkit";

/**
 * useIsSafeGuardCalled moves it from NOT_STARTED to PENDING, and getSafeGuardStatus ends it.
 * COMPLETED says only that an answer came, good or bad; the status code tells which.
 */
export const SafeGuardCallState = {
  NOT_STARTED: "not_started",
  PENDING: "pending",
  COMPLETED: "completed",
} as const;
export type SafeGuardCallState = (typeof SafeGuardCallState)[keyof typeof SafeGuardCallState];

/** By account. One whose lock is not known is not among them. */
export type AccountStatusMap = Record<string, { banSafeguardEnabled: boolean }>;

interface SafeGuardFetched {
  safeGuardStatus?: AccountStatusMap;
  /** The message alone. */
  error?: string;
  /**
   * Undefined until the first answer, which counts as no success.
   */
  statusCode?: number;
}

interface SafeGuardStatusState extends SafeGuardFetched {
  safeGuardCallState: SafeGuardCallState;
  hasRetried: boolean;
  hasAccessToken: boolean;
}

const initialState: SafeGuardStatusState = {
  safeGuardStatus: {},
  safeGuardCallState: SafeGuardCallState.NOT_STARTED,
  hasRetried: false,
  hasAccessToken: false,
};

type Given<Value> = PayloadAction<Value | undefined>;

// Proof and locks are one customer's: all of it ends with their session.
const slice = createSlice({
  name: "safeGuardStatus",
  initialState,
  reducers: {
    setSafeGuardCallState(state, { payload }: Given<SafeGuardCallState>) {
      if (payload) state.safeGuardCallState = payload;
    },
    // Replaces all three fields together, so a good answer clears an older error. Whoever wants to
    // keep the stored locks has to pass them in again.
    setSafeGuardStatus(state, { payload }: Given<SafeGuardFetched>) {
      if (!payload) return;
      state.safeGuardStatus = payload.safeGuardStatus;
      state.error = payload.error;
      state.statusCode = payload.statusCode;
    },
    // Goes one way: false changes nothing, just like undefined. The same holds for the access
    // token below.
    setHasRetried(state, { payload }: Given<boolean>) {
      if (payload) state.hasRetried = true;
    },
    setHasAccessToken(state, { payload }: Given<boolean>) {
      if (payload) state.hasAccessToken = true;
    },
  },
});

reducerManager.registerReducer("safeGuardStatusReducer", slice.reducer);

export const { setSafeGuardCallState, setSafeGuardStatus, setHasRetried, setHasAccessToken } = slice.actions;

export const selectSafeGuardStatus = (state: RootState): SafeGuardStatusState =>
  state.safeGuardStatusReducer ?? initialState;
