/*
 * Remembers one account number in the Redux store. It is null until the first is set, and each
 * later one overwrites it. Loading the module registers the reducer, which the selector relies on.
 */
import { type RootState, reducerManager } from "@quarvel/core/store";
import { createSlice, type PayloadAction } from "@reduxjs/toolkit";

/** The account whose payment methods were loaded last. */
const slice = createSlice({
  name: "selectedAccountNumberSlice",
  initialState: { selectedAccountNumber: null as string | null },
  reducers: {
    setSelectedAccountNumber(state, { payload }: PayloadAction<string>) {
      state.selectedAccountNumber = payload;
    },
  },
});

reducerManager.registerReducer(slice.name, slice.reducer);

export const { setSelectedAccountNumber } = slice.actions;

export const selectSelectedAccountNumber = (state: RootState): string | null =>
  state[slice.name].selectedAccountNumber;
