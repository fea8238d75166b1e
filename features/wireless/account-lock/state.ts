import { QUERY_API_ROUTES } from "@quarvel/core/config";
import { baseQuery, createQueryApi } from "@quarvel/core/network";
import { withConfirmed } from "@quarvel/core/sending";
import { askAnew, getAppDispatch, reducerManager, registerQueryService } from "@quarvel/core/store";
import { createSlice, type PayloadAction } from "@reduxjs/toolkit";
import type { AccountLock, LockIntro, LockStatusAnswer } from "./lock";

const { baseUrl, walIntro, walStatus } = QUERY_API_ROUTES.WIRELESS_ACCOUNT_LOCK;

/** The answer that tells how the accounts are locked. */
export const LOCKS = "account locks";

const wirelessAccountLockApi = createQueryApi({
  reducerPath: "wirelessAccountLockServiceApi",
  baseQuery: baseQuery({ baseUrl }),
  endpoints: (build) => ({
    getWirelessAccountLockIntro: build.query<LockIntro, void>({ query: () => walIntro }),
    // The site and the stores change the same lock: each visit asks anew.
    getWirelessAccountLockStatus: build.query<LockStatusAnswer, void>({
      query: () => walStatus,
      transformResponse: (answer: LockStatusAnswer) => withConfirmed(LOCKS, answer),
      keepUnusedDataFor: 1,
    }),
  }),
});

registerQueryService(wirelessAccountLockApi);

export const { useGetWirelessAccountLockIntroQuery, useGetWirelessAccountLockStatusQuery } =
  wirelessAccountLockApi;

/** How the accounts are locked now. */
export const fetchLocks = () =>
  askAnew(wirelessAccountLockApi.endpoints.getWirelessAccountLockStatus, undefined);

/** Puts a change that the back end has made into the list of accounts. */
export function showLock({ ban, status }: AccountLock): void {
  getAppDispatch()(
    wirelessAccountLockApi.util.updateQueryData("getWirelessAccountLockStatus", undefined, ({ accounts }) => {
      const account = accounts?.find((each) => each.ban === ban);
      if (account) account.status = status;
    }),
  );
}

interface WirelessAccountLockState {
  /** What passed the intro's line check. */
  ctn?: string;
  /** The change that the customer is about to confirm. */
  walUnlockLockDetails?: AccountLock;
}

const wirelessAccountLockState: WirelessAccountLockState = {};

const wirelessAccountLock = createSlice({
  name: "wirelessAccountLock",
  initialState: wirelessAccountLockState,
  reducers: {
    clearWal: () => wirelessAccountLockState,
    setWirelessAccountLock(state, { payload }: PayloadAction<string | undefined>) {
      if (payload) state.ctn = payload;
    },
    setWalUnlockLockDetails(state, { payload }: PayloadAction<AccountLock | undefined>) {
      if (payload) state.walUnlockLockDetails = payload;
    },
  },
});

reducerManager.registerReducer("wirelessAccountLockReducer", wirelessAccountLock.reducer);

export const { clearWal, setWirelessAccountLock, setWalUnlockLockDetails } = wirelessAccountLock.actions;

export const selectWirelessAccountLockInfo = (state: {
  wirelessAccountLockReducer?: WirelessAccountLockState;
}) => state.wirelessAccountLockReducer ?? wirelessAccountLockState;
