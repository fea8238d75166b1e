import { type RootState, reducerManager } from "@quarvel/core/store";
import type { AutoPayDiscount, TenderTypePromotion } from "@quarvel/features/payments/model";
import { createSlice, type PayloadAction } from "@reduxjs/toolkit";

/** What autopay offers one account. The parts arrive one by one, and no page waits for them. */
interface AutopayOffers {
  discount?: AutoPayDiscount;
  promotions?: TenderTypePromotion[];
  isEligible?: boolean;
  /** The method that autopay charges already. */
  autoPayMethodId?: string;
}

const NONE: AutopayOffers = {};

const slice = createSlice({
  name: "autopayOffers",
  initialState: {} as Record<string, AutopayOffers>,
  reducers: {
    setAutopayOffers(state, { payload }: PayloadAction<AutopayOffers & { accountNumber: string }>) {
      const { accountNumber, ...offers } = payload;
      state[accountNumber] = { ...state[accountNumber], ...offers };
    },
  },
});

reducerManager.registerReducer(slice.name, slice.reducer);

export const { setAutopayOffers } = slice.actions;

export const autopayOffersSelector =
  (accountNumber: string) =>
  (state: RootState): AutopayOffers =>
    state[slice.name][accountNumber] ?? NONE;
