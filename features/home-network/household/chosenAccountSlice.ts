import type { HomeAccount } from "@quarvel/features/home-network/names";
import { createSlice, type PayloadAction } from "@reduxjs/toolkit";

export interface BanLabels {
  title?: string;
  /** Stands before an account's number. */
  account?: string;
  close?: string;
}

export interface ChosenAccountState {
  accounts: HomeAccount[];
  /** Nothing until the customer has chosen. */
  selected?: HomeAccount;
  labels?: BanLabels;
}

const initialState: ChosenAccountState = { accounts: [] };

export const chosenAccountSlice = createSlice({
  name: "chosenAccount",
  initialState,
  reducers: {
    setAccounts(state, { payload }: PayloadAction<HomeAccount[]>) {
      state.accounts = payload;
    },
    setBanLabels(state, { payload }: PayloadAction<BanLabels | undefined>) {
      state.labels = payload;
    },
    accountChosen(state, { payload }: PayloadAction<HomeAccount>) {
      state.selected = payload;
    },
    resetActivityLanderBan(state) {
      state.selected = undefined;
    },
  },
});
