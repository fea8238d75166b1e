import { fetchCartMetaData, registerCartReducer } from "./cartSlice";

/** Knows how many items the customer's web cart holds. */
export const cartModule = {
  init: registerCartReducer,
  fetchCartMetaData,
};
