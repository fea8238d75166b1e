import { type RootState, reducerManager } from "@quarvel/core/store";
import type { BillCardData } from "@quarvel/features/bills/model";
import { createSlice, type PayloadAction } from "@reduxjs/toolkit";

/** The account tab's card as it last stood: the details page shows one of its services. */
const slice = createSlice({
  name: "vovOvavazAccountBillAndPaymentCardData",
  initialState: {} as BillCardData,
  reducers: {
    setVovovavazAccountBillAndPaymentCardData: (_, { payload }: PayloadAction<BillCardData>) => payload,
  },
});

reducerManager.registerReducer(slice.name, slice.reducer);

export const { setVovovavazAccountBillAndPaymentCardData } = slice.actions;

export const vovOvavazAccountBillAndPaymentCardDataSelector = (state: RootState): BillCardData =>
  state[slice.name];
