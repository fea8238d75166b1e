/*
 * Keeps what is known of the cart and hands it to the store under the key "cartReducer" as soon as
 * the module loads. `loaded` replaces the whole state, `failed` marks the count as unknown, and
 * the selectors fall back to an empty cart while the slice is absent.
 */
import { getAppDispatch, reducerManager } from "@quarvel/core/store";
import { createSlice, type PayloadAction } from "@reduxjs/toolkit";
import type { CartMetaData } from "./cartService";

export const INITIAL_CART_ITEMS_COUNTER = 0;
/** Stands for "not known": no badge shows, as for an empty cart. */
export const CART_ITEMS_ERROR_COUNTER = -1;

const initialState: CartMetaData = { itemsCount: INITIAL_CART_ITEMS_COUNTER, cartSummaryPageURL: "" };

const cartSlice = createSlice({
  name: "cart",
  initialState,
  reducers: {
    loaded: (_state, { payload }: PayloadAction<CartMetaData>) => payload,
    // The summary page's URL stays as last loaded; only the count and the lines are given up.
    failed: (state) => {
      state.itemsCount = CART_ITEMS_ERROR_COUNTER;
      state.lines = undefined;
    },
  },
});

export const cartActions = cartSlice.actions;
export const cartDataDispatch = getAppDispatch();

interface StoreWithCart {
  cartReducer?: CartMetaData;
}

reducerManager.registerReducer("cartReducer", cartSlice.reducer);

export const selectCartItemsCount = (state: StoreWithCart) =>
  state.cartReducer?.itemsCount ?? INITIAL_CART_ITEMS_COUNTER;

export const selectCartSummaryPageURL = (state: StoreWithCart) => state.cartReducer?.cartSummaryPageURL ?? "";

/** Nothing while the cart could not be read. */
export const selectCartLines = (state: StoreWithCart) => state.cartReducer?.lines;
