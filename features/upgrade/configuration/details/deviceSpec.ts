/*
 * Fetches a phone's specification and keeps the answer in a store slice that is registered when
 * the module is imported. loadDeviceSpec looks there first and asks the network only when the SKU
 * is missing.
 */
import { API_ROUTES } from "@quarvel/core/config";
import { ask } from "@quarvel/core/network";
import { getAppDispatch, getAppSelector, reducerManager } from "@quarvel/core/store";
import type { DeviceDetailsInfoData } from "@quarvel/features/wireless/device-info";
import { createSlice, type PayloadAction } from "@reduxjs/toolkit";

/** What is known about phones, by the SKU that was asked for: it is the same for every customer, and rarely changes. */
const slice = createSlice({
  name: "deviceSpec",
  initialState: {} as Record<string, DeviceDetailsInfoData>,
  reducers: {
    addDeviceSpec(state, { payload }: PayloadAction<{ skuId: string; response: DeviceDetailsInfoData }>) {
      state[payload.skuId] = payload.response;
    },
  },
});

reducerManager.registerReducer("deviceSpec", slice.reducer);

const selectDeviceSpec = (state: { deviceSpec?: Record<string, DeviceDetailsInfoData> }) =>
  state.deviceSpec ?? {};

/**
 * productKey goes into the request but not into the store's key, so a later call with the same
 * skuId gets the stored answer whatever its productKey.
 */
export async function loadDeviceSpec(productKey: string, skuId: string): Promise<DeviceDetailsInfoData> {
  const known = getAppSelector(selectDeviceSpec)[skuId];
  if (known) return known;
  const { baseUrl, getDeviceDetailsInfo } = API_ROUTES.DEVICE_UPGRADE;
  const [error, response] = await ask<DeviceDetailsInfoData>(
    `${baseUrl}/${getDeviceDetailsInfo}`,
    { queryParams: { skuId, productKey } },
    "content",
  );
  // Thrown before the dispatch, so a failure is not stored and the next call asks again.
  if (error) throw error;
  getAppDispatch()(slice.actions.addDeviceSpec({ skuId, response }));
  return response;
}
