import { type RootState, reducerManager } from "@quarvel/core/store";
import type { PaymentActivity, PaymentHistoryLabels } from "@quarvel/features/payments/model";
import { createSlice, type PayloadAction } from "@reduxjs/toolkit";

/** The history that was loaded last. */
interface PaymentHistory {
  accountNumber?: string;
  paymentActivityList: PaymentActivity[];
  paymentHistoryLabels?: PaymentHistoryLabels;
}

const initialState: PaymentHistory = { paymentActivityList: [] };

const slice = createSlice({
  name: "paymentHistorySlice",
  initialState,
  reducers: { setPaymentHistory: (_, { payload }: PayloadAction<PaymentHistory>) => payload },
});

reducerManager.registerReducer(slice.name, slice.reducer);

export const { setPaymentHistory } = slice.actions;

export const selectPaymentHistory = (state: RootState): PaymentHistory => state[slice.name];
