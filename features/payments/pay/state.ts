import { type RootState, reducerManager } from "@quarvel/core/store";
import type { CalendarDay } from "@quarvel/core/utils/pure";
import type {
  BillingService,
  OneClickLabels,
  PaymentProfile,
  SelectedAccount,
} from "@quarvel/features/payments/model";
import { createSlice, type PayloadAction } from "@reduxjs/toolkit";

/** A payment that the back end took. Of its method it holds the last four digits, never more. */
export interface Receipt {
  /** As it was before the payment. */
  account: BillingService & SelectedAccount;
  /** Points included. These are decimal texts. */
  amount: string;
  pointsAmount?: string;
  /** What the carrier asked for before. */
  amountAsked?: string;
  method: PaymentProfile;
  day: CalendarDay;
  isScheduled: boolean;
  confirmationNumber?: string;
  labels?: OneClickLabels;
}

interface MakePaymentState {
  makePaymentData?: Receipt;
  /** The last payment's details are asked for. */
  isVisible: boolean;
}

const initialState: MakePaymentState = { isVisible: false };

const slice = createSlice({
  name: "makePaymentReducer",
  initialState,
  reducers: {
    setMakePaymentData(state, { payload }: PayloadAction<Receipt>) {
      state.makePaymentData = payload;
    },
    setIsVisible(state, { payload }: PayloadAction<boolean>) {
      state.isVisible = payload;
    },
  },
});

reducerManager.registerReducer(slice.name, slice.reducer);

export const { setMakePaymentData, setIsVisible } = slice.actions;

const makePayment = (state: RootState): MakePaymentState => state[slice.name];

export const makePaymentDataSelector = (state: RootState) => makePayment(state).makePaymentData;
export const makePaymentIsVisibleSelector = (state: RootState) => makePayment(state).isVisible;
