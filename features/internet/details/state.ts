/*
 * Keeps the list of internet services and which of them is in focus. The reducer is registered as
 * this module loads. A choice by index also remembers the account, and each later list is searched
 * for that account to set the index anew.
 */
import { type RootState, reducerManager } from "@quarvel/core/store";
import { createSlice, type PayloadAction } from "@reduxjs/toolkit";
import type { InternetService } from "./internetService";

interface InternetDetails {
  accountServicesList: InternetService[];
  /** The service that the internet hub is about. */
  selectedInternetIndex?: number;
  /** Its account: each list may have it in another place. */
  selectedAccountNumber?: string;
  previousSelectedInternetIndex?: number;
}

const initialState: InternetDetails = { accountServicesList: [] };

const slice = createSlice({
  name: "internetDetails",
  initialState,
  reducers: {
    setAccountServicesList(state, { payload }: PayloadAction<InternetService[]>) {
      state.accountServicesList = payload;
      const { selectedAccountNumber } = state;
      // Nothing chosen yet, or a choice without an account number: the index stays as it was.
      if (!selectedAccountNumber) return;
      const place = payload.findIndex(({ accountNumber }) => accountNumber === selectedAccountNumber);
      // The account is kept even when it is not found, so a later list that has it restores the
      // focus.
      state.selectedInternetIndex = place < 0 ? undefined : place;
    },
    setSelectedInternetIndex(state, { payload }: PayloadAction<number>) {
      state.previousSelectedInternetIndex = state.selectedInternetIndex;
      state.selectedInternetIndex = payload;
      // Read from the present list, so the list must be set before the choice; an index beyond it
      // leaves no account.
      state.selectedAccountNumber = state.accountServicesList[payload]?.accountNumber;
    },
  },
});

reducerManager.registerReducer("internetDetailsReducer", slice.reducer);

export const { setAccountServicesList, setSelectedInternetIndex } = slice.actions;

export const selectInternetDetails = (state: RootState): InternetDetails =>
  state.internetDetailsReducer ?? initialState;

export const selectWBBData = (state: RootState) => selectInternetDetails(state).accountServicesList;

const selectCurrentInternetIndex = (state: RootState) => selectInternetDetails(state).selectedInternetIndex;

/**
 * Without an index it looks up -1, which no list has, and so gives undefined.
 */
export const selectInternetInFocus = (state: RootState): InternetService | undefined =>
  selectWBBData(state)[selectCurrentInternetIndex(state) ?? -1];
