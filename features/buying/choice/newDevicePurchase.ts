import { getAppDispatch, reducerManager } from "@quarvel/core/store";
import { createSlice, nanoid, type PayloadAction } from "@reduxjs/toolkit";
import { keptFor } from "./extras";
import { type LinePurchase, linePurchaseReducers, newPurchase } from "./linePurchase";

interface NewDevicePurchase extends LinePurchase {
  id: string;
  /** The customer may come back to them, by a step back or from the catalogue. */
  earlier: Record<string, LinePurchase>;
}

const initialState: NewDevicePurchase = { ...newPurchase, id: "", earlier: {} };

const slice = createSlice({
  name: "buyANewDevicePDP",
  initialState,
  reducers: {
    ...linePurchaseReducers,
    beginPurchase: {
      prepare: () => ({ payload: nanoid() }),
      reducer: ({ id: former, earlier, ...purchase }, { payload: id }: PayloadAction<string>) => ({
        ...newPurchase,
        id,
        earlier: { ...earlier, [former]: purchase },
      }),
    },
    /** The customer is back on the page of an earlier one, or has opened its phone again. */
    resumePurchase({ id: former, earlier, ...purchase }, { payload: id }: PayloadAction<string>) {
      const { [id]: resumed, ...others } = earlier;
      return resumed && { ...resumed, id, earlier: { ...others, [former]: purchase } };
    },
  },
});

reducerManager.registerReducer("buyANewDevicePDPReducer", slice.reducer);

interface StoreWithPurchase {
  buyANewDevicePDPReducer?: NewDevicePurchase;
}

export const buyNewDevicePDPActions = slice.actions;
export const buyNewdevicePDPDispatch = getAppDispatch();

export const selectNewDevicePurchase = (state: StoreWithPurchase): NewDevicePurchase =>
  state.buyANewDevicePDPReducer ?? initialState;

/** The purchase that has put this phone into the cart, without a plan yet, or may have done so: its id. */
export const selectUnfinishedPurchase =
  (productKey: string) =>
  (state: StoreWithPurchase): string | undefined => {
    const { id, earlier, ...newest } = selectNewDevicePurchase(state);
    const [unfinished] = [[id, newest] as const, ...Object.entries(earlier)].filter(
      ([, { cartItemId, lostAdd }]) =>
        cartItemId?.phoneWithoutPlan === productKey || lostAdd?.productKey === productKey,
    );
    return unfinished?.[0];
  };

/** What the kept number takes off the phone that is looked at; of another one's offer, nothing. */
export const selectPortInDiscount = (productKey: string | undefined) => (state: StoreWithPurchase) =>
  keptFor(productKey, selectNewDevicePurchase(state).portInDiscount);
