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
  /** The home in focus, which the support state holds, is the customer's choice and not merely their first. */
  hasChosen: boolean;
  labels?: BanLabels;
}

const initialState: ChosenAccountState = { accounts: [], hasChosen: false };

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
    accountChosen(state) {
      state.hasChosen = true;
    },
    resetActivityLanderBan(state) {
      state.hasChosen = false;
    },
  },
});
