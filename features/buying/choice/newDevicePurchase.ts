import { getAppDispatch, reducerManager } from "@quarvel/core/store";
import { createSlice } from "@reduxjs/toolkit";
import { type LinePurchase, linePurchaseReducers, newPurchase } from "./linePurchase";

const slice = createSlice({
  name: "buyANewDevicePDP",
  initialState: newPurchase,
  reducers: {
    ...linePurchaseReducers,
    beginPurchase: () => newPurchase,
  },
});

reducerManager.registerReducer("buyANewDevicePDPReducer", slice.reducer);

interface StoreWithPurchase {
  buyANewDevicePDPReducer?: LinePurchase;
}

export const buyNewDevicePDPActions = slice.actions;
export const buyNewdevicePDPDispatch = getAppDispatch();

export const selectNewDevicePurchase = (state: StoreWithPurchase): LinePurchase =>
  state.buyANewDevicePDPReducer ?? newPurchase;
