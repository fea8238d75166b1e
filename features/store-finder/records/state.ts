/*
 * Defines the store finder's server queries and its Redux slice, and registers both with the app's
 * store when the module loads. The queries fetch stores and cities; the slice holds the preferred
 * store and the one whose details are open. Query answers do not enter the slice by themselves:
 * callers dispatch the store they want there.
 */
import { QUERY_API_ROUTES } from "@quarvel/core/config";
import { baseQuery, createQueryApi } from "@quarvel/core/network";
import { reducerManager, registerQueryService } from "@quarvel/core/store";
import type { CityWithState, StoreRecord } from "@quarvel/features/store-finder/names";
import { createSlice, type PayloadAction } from "@reduxjs/toolkit";

/** Stores are searched by city and state, by postal code or around a place. */
export interface StoreQuery {
  city?: string;
  state?: string;
  postalCode?: string;
  latitude?: number;
  longitude?: number;
}

const { baseUrl, findStoreUrl, searchCityWithStatesUrl } = QUERY_API_ROUTES.SHOP_MAKEOVER_FIND_STORES;

export const newFindAStoreApi = createQueryApi({
  reducerPath: "newFindAStoreApi",
  baseQuery: baseQuery({ baseUrl }),
  // Stores open and close: each search asks anew.
  keepUnusedDataFor: 0,
  // Both store queries use the same URL. The general one accepts any subset of the fields, while
  // the top match demands all five, so its caller must fill missing address parts with empty
  // strings.
  endpoints: (build) => ({
    getStoresFromSoci: build.query<{ stores: StoreRecord[] }, StoreQuery>({
      query: (query) => ({ url: findStoreUrl, params: { ...query } }),
      extraOptions: { list: "stores" },
    }),
    getTopMatchStoreFromSoci: build.query<{ stores?: StoreRecord[] }, Required<StoreQuery>>({
      // The phone's own store is the same whoever signs out meanwhile.
      query: (query) => ({ url: findStoreUrl, params: { ...query }, outlivesSession: true }),
    }),
    searchCitiesAndStates: build.query<{ cities: CityWithState[] }, string>({
      query: (city) => ({ url: searchCityWithStatesUrl, params: { city } }),
      extraOptions: { list: "cities" },
    }),
  }),
});

registerQueryService(newFindAStoreApi);

export const {
  useLazyGetStoresFromSociQuery,
  useLazyGetTopMatchStoreFromSociQuery,
  useLazySearchCitiesAndStatesQuery,
} = newFindAStoreApi;

interface FindStoreState {
  preferredStore?: StoreRecord;
  /** The one whose details are open. */
  selectedStore?: StoreRecord;
}

const initialState: FindStoreState = {};

const findStoreSlice = createSlice({
  name: "findStore",
  initialState,
  reducers: {
    // The store is wrapped in an object so that an empty payload means no preferred store. This
    // changes the state only; writing to the phone is left to the caller.
    setPreferredStore(state, { payload }: PayloadAction<{ store?: StoreRecord }>) {
      state.preferredStore = payload.store;
    },
    setSelectedStore(state, { payload }: PayloadAction<{ store: StoreRecord }>) {
      state.selectedStore = payload.store;
    },
    resetSelectedStore(state) {
      state.selectedStore = undefined;
    },
  },
});

// A store belongs to the phone, not to a customer.
reducerManager.registerReducer("findStoreReducer", findStoreSlice.reducer, { isKept: true });

export const { setPreferredStore, setSelectedStore, resetSelectedStore } = findStoreSlice.actions;

/**
 * The slice is optional in this type, so both selectors give undefined rather than throw when the
 * reducer is not in the state.
 */
type WithFindStore = { findStoreReducer?: FindStoreState };
export const selectPreferredStore = (state: WithFindStore) => state.findStoreReducer?.preferredStore;
export const selectSelectedStore = (state: WithFindStore) => state.findStoreReducer?.selectedStore;
