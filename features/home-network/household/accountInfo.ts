/*
 * Settles which account number home-network calls use and passes on the customer's choice of one.
 * The selector prefers the internet account to the wireless one; a choice is dispatched to the
 * support state, from which the selector reads.
 */
import { type AppDispatch, getAppSelector, type RootState } from "@quarvel/core/store";
import type { HomeAccount } from "@quarvel/features/home-network/names";
import {
  selectedInternetAccount,
  selectInternetAccount,
  selectWirelessAccount,
} from "@quarvel/features/support/state";
import { createSelector } from "@reduxjs/toolkit";
import { refreshInternetLanderData } from "./loads";
import { accountChosen } from "./state";

/** Which account a home-network call is for, when its caller names none. */
export const selectAccountInfo = createSelector(
  (state: RootState) => selectInternetAccount(state)?.ban ?? "",
  (state: RootState) => selectWirelessAccount(state).ban,
  (internetAccountBan, wirelessAccountBan) => ({
    isWirelessOnlyAccount: !internetAccountBan && Boolean(wirelessAccountBan),
    isInternetOnlyAccount: Boolean(internetAccountBan) && !wirelessAccountBan,
    accountBan: internetAccountBan || wirelessAccountBan,
    internetAccountBan,
    wirelessAccountBan,
  }),
);

/**
 * A single reading of the store at the time of the call; it does not follow later changes.
 */
export const getAccountInfo = () => getAppSelector(selectAccountInfo);

/** The customer's choice in any account switcher: all pages follow it. */
export const setSelectedAccount =
  ({ ban, forceRefreshCard }: HomeAccount & { forceRefreshCard?: boolean }) =>
  (dispatch: AppDispatch) => {
    dispatch(selectedInternetAccount({ ban }));
    dispatch(accountChosen());
    // The refresh is told no account, so the choice has to be dispatched before it.
    if (forceRefreshCard) refreshInternetLanderData();
  };
