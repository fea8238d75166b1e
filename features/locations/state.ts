/*
 * Keeps the latest location answer in the store and derives from it what the location screens
 * read. Importing the module registers the reducer; handleResponseData then stores an answer, and
 * useLocationCardData gives components the derived data. The selector recomputes only when the
 * stored answer changes, so components otherwise get the same object back.
 */
import { translate, wordsOver } from "@quarvel/core/i18n";
import { getAppDispatch, reducerManager, useAppSelector } from "@quarvel/core/store";
import { createSelector, createSlice, type PayloadAction } from "@reduxjs/toolkit";
import { getAllowedDevices, placeOf, thisPhoneFirst } from "./devices";
import type { LocationAnswer, LocationLabels } from "./records";
import { getRegionFromPlaces } from "./regions";
import "./texts";

interface LocationCardState {
  answer?: LocationAnswer;
}

const initialState: LocationCardState = {};

const slice = createSlice({
  name: "locationCard",
  initialState,
  reducers: {
    setLocationCardData(state, { payload }: PayloadAction<LocationAnswer>) {
      // The new answer replaces the old one whole; nothing is merged.
      state.answer = payload;
    },
  },
});

reducerManager.registerReducer("locationCardReducer", slice.reducer);

export function handleResponseData(answer: LocationAnswer): void {
  getAppDispatch()(slice.actions.setLocationCardData(answer));
}

export const selectLocationCardData = createSelector(
  (state: { locationCardReducer?: LocationCardState }) => state.locationCardReducer?.answer,
  (answer) => {
    // Covers both a reducer that is not registered and an answer that has not arrived.
    if (!answer) return undefined;
    const { metadata, promo, pages = {} } = answer;
    const devices = getAllowedDevices(answer.devices);
    // Built from all devices in the answer, not from the allowed ones above, so the two lists can
    // differ in length.
    const consentDevicesList = thisPhoneFirst(answer.devices ?? []);
    const region = getRegionFromPlaces(devices.map(placeOf));
    const labels = wordsOver(translate<LocationLabels>("locations.labels"), answer.labels);
    return { devices, consentDevicesList, region, metadata, labels, promo, pages };
  },
);

export type LocationCardData = NonNullable<ReturnType<typeof selectLocationCardData>>;

export const useLocationCardData = () => useAppSelector(selectLocationCardData);
