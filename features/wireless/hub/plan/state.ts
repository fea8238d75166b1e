/*
 * Keeps one plan features dictionary in the app's store, so that a card without its own can use
 * it. Importing the module registers the reducer.
 */
import { reducerManager, useAppSelector } from "@quarvel/core/store";
import { createSlice, type PayloadAction } from "@reduxjs/toolkit";
import type { PlanFeaturesDictionary } from "./plan";

/**
 * Registration and selector share this key; if they differed, the selector would give null.
 */
const STORE_KEY = "myPlanReducer";

interface MyPlanState {
  planFeaturesDictionary: PlanFeaturesDictionary | null;
}

const myPlanInitialState: MyPlanState = { planFeaturesDictionary: null };

const slice = createSlice({
  name: "myPlanFeatures",
  initialState: myPlanInitialState,
  reducers: {
    setMyPlanFeaturesDictionaryData(state, { payload }: PayloadAction<PlanFeaturesDictionary>) {
      state.planFeaturesDictionary = payload;
    },
  },
});

reducerManager.registerReducer(STORE_KEY, slice.reducer);

export const { setMyPlanFeaturesDictionaryData } = slice.actions;

export const getMyPlanFeaturesSelector = (state: { [STORE_KEY]?: MyPlanState }) =>
  state[STORE_KEY]?.planFeaturesDictionary ?? null;

/** The dictionary that came with a card, else the last one that came with any. */
export function usePlanFeatures(own: PlanFeaturesDictionary | undefined) {
  // Read even when `own` is given, since a hook may not be called conditionally. An empty `own`
  // dictionary still wins over the stored one.
  const stored = useAppSelector(getMyPlanFeaturesSelector);
  return own ?? stored;
}
