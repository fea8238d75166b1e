/*
 * Keeps two records in the app's store: the customer's devices for a chooser, and a device list
 * that can be replaced whole or in one field. Importing the module registers both reducers. The
 * selectors fall back to the initial values, so they can be called before a reducer is in the
 * state.
 */
import { reducerManager } from "@quarvel/core/store";
import { createSlice, type PayloadAction } from "@reduxjs/toolkit";

/** The back end's records, kept as they came. */
type ServerRecord = Record<string, unknown>;

/** The customer's devices, with the words of a device chooser. */
const noDevicesSpecs = {
  items: [] as ServerRecord[],
  texts: {
    title: "",
    next: "",
    iconicTitle: "",
    subtitle: "",
    addALineButtonText: "",
    addALineHandoffUrl: "",
    addALineHandoffType: "",
    addALineNavigateToUrl: "",
    upgradeReadyText: "",
    tradeInReadyText: "",
    walToastLabels: { title: "", text: "", cta: "" },
    lockedItemAccessibilitySuffixText: "",
  },
  analytics: {} as ServerRecord,
  aalSaleEventConfig: {} as ServerRecord,
};

const devicesSpecsSlice = createSlice({
  name: "devicesSpecs",
  initialState: noDevicesSpecs,
  reducers: {
    // Copies the items alone; other fields that come with the payload are dropped and the initial
    // texts stay.
    setDevicesSpecs(state, { payload }: PayloadAction<{ items: ServerRecord[] }>) {
      state.items = payload.items;
    },
  },
});

interface DeviceList extends ServerRecord {
  deviceListNoNorvo?: ServerRecord | null;
}

/**
 * Null means that nothing has been set yet.
 */
const noDeviceList: DeviceList = { deviceListNoNorvo: null };

const deviceListSlice = createSlice({
  name: "deviceList",
  initialState: noDeviceList,
  reducers: {
    // Returning the payload replaces the state, so a field that it lacks is gone, an earlier
    // `deviceListNoNorvo` included.
    setCombinedDeviceListData: (_state, { payload }: PayloadAction<DeviceList>) => payload,
    // Changes this one field and leaves the rest of a combined list in place.
    setDeviceListNoNorvo(state, { payload }: PayloadAction<ServerRecord | null>) {
      state.deviceListNoNorvo = payload;
    },
  },
});

// The selectors below read the state under these exact names.
reducerManager.registerReducer("devicesSpecsReducer", devicesSpecsSlice.reducer);
reducerManager.registerReducer("deviceListReducer", deviceListSlice.reducer);

export const { setDevicesSpecs } = devicesSpecsSlice.actions;
export const { setCombinedDeviceListData, setDeviceListNoNorvo } = deviceListSlice.actions;

/**
 * The fallback is one shared object, so repeated calls give the same reference and cause no
 * needless renders.
 */
export const selectDevicesSpecs = (state: { devicesSpecsReducer?: typeof noDevicesSpecs }) =>
  state.devicesSpecsReducer ?? noDevicesSpecs;

/**
 * Gives null before anything is set, but undefined after a combined list without this field.
 */
export const selectDeviceListDataNoNorvo = (state: { deviceListReducer?: DeviceList }) =>
  (state.deviceListReducer ?? noDeviceList).deviceListNoNorvo;
