import { type AppDispatch, getAppDispatch, getAppSelector, reducerManager } from "@quarvel/core/store";
import type { AccessoriesResponse } from "@quarvel/features/buying/add-ons";
import { rootNavigation } from "@quarvel/frame/navigation/root";
import { createSlice, type PayloadAction } from "@reduxjs/toolkit";
import { getDeviceWithOldImage, initDeviceMap, updateDeviceMap } from "./devices";
import type { ChooseCurrentDeviceParams, SelectedDeviceParams } from "./lines";
import { getDeviceDetailsWithUpgradeDevice, getDeviceDetailsWithUserDevice } from "./loads";
import type { DeviceUpgradePayload } from "./payload";
import { validateInsurance, validateTradeIn } from "./payloadChecks";

interface UpgradeDeviceState {
  chooseCurrentDeviceParams?: ChooseCurrentDeviceParams;
  /** The line whose phone is replaced. */
  selectedDeviceParams?: SelectedDeviceParams;
  deviceDetails?: DeviceUpgradePayload;
  /** By product key, whether all details of a phone are there. */
  deviceMap: Record<string, boolean>;
  /** By product key: what goes with each phone that was looked at. */
  accessories: Record<string, AccessoriesResponse | undefined>;
  /** The phone that was looked at last. */
  currentDevicePK?: string;
  /** The newest request for a line, and the newest for one more phone: an older answer never takes their place. */
  lineRequest?: string;
  phoneRequest?: string;
  /** The request that renews the phone on show. */
  renewal?: string;
  /** A line's phones are on their way. */
  fullPageAnimationLoader: boolean;
  /** One more phone is. */
  displayQueryLoader: boolean;
  /** The phone that was asked for did not come; the others are still there. */
  showErrorModal: boolean;
  /** Protection, or a trade-in, cannot be offered with these details. */
  invalidInsuranceData: boolean;
  invalidTradeInLabels: boolean;
  /** A screen of the app opened the upgrade: before the site takes over, it closes. */
  openedFromNative: boolean;
}

const nothingLoaded = {
  deviceDetails: undefined,
  deviceMap: {},
  accessories: {},
  currentDevicePK: undefined,
  lineRequest: undefined,
  phoneRequest: undefined,
  renewal: undefined,
  fullPageAnimationLoader: false,
  displayQueryLoader: false,
  showErrorModal: false,
  invalidInsuranceData: false,
  invalidTradeInLabels: false,
} satisfies Partial<UpgradeDeviceState>;

const initialState: UpgradeDeviceState = { ...nothingLoaded, openedFromNative: false };

const slice = createSlice({
  name: "upgradeDevice",
  initialState,
  reducers: {
    setChooseCurrentDeviceParams(state, { payload }: PayloadAction<ChooseCurrentDeviceParams>) {
      state.chooseCurrentDeviceParams = payload;
    },
    setSelectedDeviceParams(state, { payload }: PayloadAction<SelectedDeviceParams>) {
      state.selectedDeviceParams = payload;
    },
    setOpenedFromNative(state, { payload }: PayloadAction<boolean>) {
      state.openedFromNative = payload;
    },
    closeErrorModal(state) {
      state.showErrorModal = false;
    },
    /** What is still on its way for them is dropped, too. */
    deleteDeviceDetails: (state) => ({ ...state, ...nothingLoaded }),
  },
  extraReducers: (builder) =>
    builder
      .addCase(getDeviceDetailsWithUserDevice.pending, (state, { meta }) => ({
        ...state,
        ...nothingLoaded,
        lineRequest: meta.requestId,
        fullPageAnimationLoader: true,
      }))
      .addCase(getDeviceDetailsWithUserDevice.rejected, (state, { meta }) => {
        if (state.lineRequest !== meta.requestId) return;
        state.fullPageAnimationLoader = false;
      })
      .addCase(getDeviceDetailsWithUserDevice.fulfilled, (state, { payload, meta }) => {
        if (state.lineRequest !== meta.requestId) return;
        const { response, featureFlags } = payload;
        state.fullPageAnimationLoader = false;
        state.deviceDetails = response;
        state.deviceMap = initDeviceMap(response);
        const [firstPhone] = Object.keys(state.deviceMap);
        if (firstPhone) state.accessories[firstPhone] = response.accessories;
        state.invalidInsuranceData = validateInsurance(response, featureFlags);
        state.invalidTradeInLabels = validateTradeIn(response, featureFlags);
      })
      .addCase(getDeviceDetailsWithUpgradeDevice.pending, (state, { meta }) => {
        if (meta.arg.isRenewal) {
          state.renewal = meta.requestId;
          // The others are as old: they are asked for when they are looked at again.
          state.deviceMap = { [meta.arg.pkeyId]: true };
          return;
        }
        state.phoneRequest = meta.requestId;
        state.displayQueryLoader = true;
        state.showErrorModal = false;
      })
      .addCase(getDeviceDetailsWithUpgradeDevice.rejected, (state, { meta }) => {
        if (state.renewal === meta.requestId) state.renewal = undefined;
        if (state.phoneRequest !== meta.requestId) return;
        state.displayQueryLoader = false;
        state.showErrorModal = true;
      })
      .addCase(getDeviceDetailsWithUpgradeDevice.fulfilled, (state, { payload, meta }) => {
        const { response, pkeyId, existingDevice } = payload;
        if (state.renewal === meta.requestId) state.renewal = undefined;
        else if (state.phoneRequest === meta.requestId) {
          state.displayQueryLoader = false;
          state.currentDevicePK = pkeyId;
        } else return;
        state.deviceMap = updateDeviceMap(state.deviceMap, pkeyId);
        const held = state.deviceDetails?.content.wireless;
        const { devices, reference, insurances } = response.content.wireless;
        const device = devices[pkeyId];
        if (!held || !device) return;
        held.devices[pkeyId] = getDeviceWithOldImage(device, existingDevice);
        held.reference = held.reference.map((entry) =>
          entry.productKey === pkeyId ? (reference[0] ?? entry) : entry,
        );
        held.insurances = { ...held.insurances, ...insurances };
        state.accessories[pkeyId] = response.accessories;
      }),
});

reducerManager.registerReducer("upgradeDeviceReducer", slice.reducer);

export const {
  setChooseCurrentDeviceParams,
  setSelectedDeviceParams,
  setOpenedFromNative,
  closeErrorModal,
  deleteDeviceDetails,
} = slice.actions;

interface StoreWithUpgrade {
  upgradeDeviceReducer?: UpgradeDeviceState;
}

export const selectUpgradeDevice = (state: StoreWithUpgrade): UpgradeDeviceState =>
  state.upgradeDeviceReducer ?? initialState;

export const selectChooseCurrentDeviceParams = (state: StoreWithUpgrade) =>
  selectUpgradeDevice(state).chooseCurrentDeviceParams;

export const upgradeDeviceDispatch = getAppDispatch();
export const getUpgradeDeviceSelector = getAppSelector;

/** Ends an upgrade that the site takes over. */
export const closeModalAndCleanState = () => (dispatch: AppDispatch) => {
  rootNavigation.goBack();
  dispatch(deleteDeviceDetails());
};
