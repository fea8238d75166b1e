/*
 * Keeps the purchase of a line for the customer's own phone in a Redux slice, registered when this
 * module loads. It shares its line reducers with the other flows and adds the phone's details and
 * the fulfillment choice. Entering a phone decides whether the purchase goes on or begins anew.
 */
import { getAppDispatch, reducerManager } from "@quarvel/core/store";
import type { FulfillmentSelection } from "@quarvel/features/buying/names";
import { createSlice, type PayloadAction } from "@reduxjs/toolkit";
import { type LinePurchase, linePurchaseReducers, newPurchase } from "./linePurchase";

/** What the back end knows of the customer's own phone. */
export interface ByodDeviceDetails {
  validationState?: string;
  /** About the phone, for the customer to read. */
  displayMessage?: string;
  deviceType?: string;
  model?: string;
  imei?: string;
  imeiType?: string;
  eid?: string;
  physicalSimCompatible?: boolean;
  deviceFriendlyName?: string;
  skuId?: string;
}

/**
 * The inherited `id` is the phone's IMEI here.
 */
export interface ByodPurchase extends LinePurchase {
  deviceDetails?: ByodDeviceDetails;
  fulfillmentSelection?: FulfillmentSelection;
}

const initialState: ByodPurchase = newPurchase;

/**
 * With "111" stored, details for "111" keep the number choice and the cart's line; "222", or
 * details without an IMEI, start from `newPurchase`. The former purchase isn't put into `earlier`,
 * so a late `setCartItemId` or `setLostAdd` that carries the id "111" then finds no purchase and
 * is dropped.
 */
const slice = createSlice({
  name: "byodPDP",
  initialState,
  reducers: {
    ...linePurchaseReducers,
    /** Another phone is another purchase. The same one keeps its line in the cart, or it would have two. */
    setDeviceDetails: (state, { payload }: PayloadAction<ByodDeviceDetails>) => ({
      ...(payload.imei && payload.imei === state.deviceDetails?.imei ? state : newPurchase),
      id: payload.imei,
      deviceDetails: payload,
    }),
    setFulfillmentSelection(state, { payload }: PayloadAction<FulfillmentSelection>) {
      state.fulfillmentSelection = payload;
    },
  },
});

// The key must match the one in `StoreWithPurchase`, or the selectors would fall back to the
// initial state for good.
reducerManager.registerReducer("byodPDPReducer", slice.reducer);

interface StoreWithPurchase {
  byodPDPReducer?: ByodPurchase;
}

export const byodPDPActions = slice.actions;
export const byodPDPDispatch = getAppDispatch();

export const selectByodPurchase = (state: StoreWithPurchase): ByodPurchase =>
  state.byodPDPReducer ?? initialState;

export const selectByodPDPDeviceDetails = (state: StoreWithPurchase) =>
  selectByodPurchase(state).deviceDetails;

export const dispatchSetFulfillmentSelection = (selection: FulfillmentSelection): void => {
  byodPDPDispatch(slice.actions.setFulfillmentSelection(selection));
};
