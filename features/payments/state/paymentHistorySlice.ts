/*
 * Keeps each account's payments, with optional labels, in the Redux store. Loading the module
 * registers the reducer under the slice's name, the key that `selectPaymentHistory` reads by.
 */
import { type RootState, reducerManager } from "@quarvel/core/store";
import type { PaymentActivity, PaymentHistoryLabels } from "@quarvel/features/payments/model";
import { createSlice, type PayloadAction } from "@reduxjs/toolkit";

interface PaymentHistory {
  paymentActivityList: PaymentActivity[];
  paymentHistoryLabels?: PaymentHistoryLabels;
}

/** By account: a slow answer for one must not take away the list of another. */
const initialState: Record<string, PaymentHistory | undefined> = {};

const slice = createSlice({
  name: "paymentHistorySlice",
  initialState,
  reducers: {
    setPaymentHistory(state, { payload }: PayloadAction<PaymentHistory & { accountNumber: string }>) {
      const { accountNumber, ...history } = payload;
      // Replaces the account's entry whole: a payload without labels drops those stored before.
      // Until the first one comes, the selector yields undefined.
      state[accountNumber] = history;
    },
  },
});

reducerManager.registerReducer(slice.name, slice.reducer);

export const { setPaymentHistory } = slice.actions;

export const selectPaymentHistory =
  (accountNumber: string) =>
  (state: RootState): PaymentHistory | undefined =>
    state[slice.name][accountNumber];
