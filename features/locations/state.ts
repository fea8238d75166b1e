import { getAppDispatch, reducerManager, useAppSelector } from "@quarvel/core/store";
import { createSelector, createSlice, type PayloadAction } from "@reduxjs/toolkit";
import { getAllowedDevices, placeOf, thisPhoneFirst } from "./devices";
import type { LocationAnswer } from "./records";
import { getRegionFromPlaces } from "./regions";

interface LocationCardState {
  answer?: LocationAnswer;
}

const initialState: LocationCardState = {};

const slice = createSlice({
  name: "locationCard",
  initialState,
  reducers: {
    setLocationCardData(state, { payload }: PayloadAction<LocationAnswer>) {
      // A card that is drawn again brings its cached data, which may be from before a saved choice.
      const isOlder = state.answer && payload.answeredAt < state.answer.answeredAt;
      if (!isOlder) state.answer = payload;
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
    if (!answer) return undefined;
    const { metadata, labels = {}, promo, pages = {} } = answer;
    const devices = getAllowedDevices(answer.devices);
    const consentDevicesList = thisPhoneFirst(answer.devices ?? []);
    const region = getRegionFromPlaces(devices.map(placeOf));
    return { devices, consentDevicesList, region, metadata, labels, promo, pages };
  },
);

export type LocationCardData = NonNullable<ReturnType<typeof selectLocationCardData>>;

export const useLocationCardData = () => useAppSelector(selectLocationCardData);
