import { type RootState, reducerManager } from "@quarvel/core/store";
import type {
  MobileSecurityDeviceStatus,
  RingmoatSettingsStatus,
  RingmoatToggle,
} from "@quarvel/features/security/names";
import { createSlice, type PayloadAction } from "@reduxjs/toolkit";

/** A phone as both dashboards know it. */
export interface MsdbDevice {
  ban?: string;
  ctn?: string;
  imageUrl?: string;
  deviceDisplayName?: string;
  nickName?: string;
  status?: MobileSecurityDeviceStatus;
  /** The phone of the account's first user, who needs to ask nobody. */
  isPrimaryUser?: boolean;
  isUnlimited?: boolean;
  /** Its calls are not looked at before somebody has asked for it. */
  isOptIn?: boolean;
  toggles?: RingmoatToggle[];
}

interface MsdbDeviceDetails {
  devices: MsdbDevice[];
  currentDevice: MsdbDevice;
  /** What came in place of the lines' settings. */
  currentRingmoatSettingCtns: { message?: string };
  hasVisitedSpamBlockSettings: boolean;
  hasTermsAndConditionsAccepted: boolean;
}

const initialState: MsdbDeviceDetails = {
  devices: [],
  currentDevice: {},
  currentRingmoatSettingCtns: {},
  hasVisitedSpamBlockSettings: false,
  hasTermsAndConditionsAccepted: false,
};

type Given<Value> = PayloadAction<Value | undefined>;

const slice = createSlice({
  name: "msdbDeviceDetails",
  initialState,
  reducers: {
    setDevices(state, { payload }: Given<MsdbDevice[]>) {
      state.devices = payload?.length ? payload : [];
    },
    setCurrentDeviceDetails(state, { payload }: Given<MsdbDevice>) {
      if (payload) state.currentDevice = payload;
    },
    setCurrentRingmoatSettingsCtns(state, { payload }: Given<{ message?: string }>) {
      if (payload) state.currentRingmoatSettingCtns = payload;
    },
    /** Keeps each line's settings with its phone. */
    setMsdbDevicesToggles(state, { payload = [] }: Given<RingmoatSettingsStatus[]>) {
      for (const device of state.devices)
        device.toggles = payload.find(({ ctn }) => ctn === device.ctn)?.toggles ?? device.toggles;
      state.currentRingmoatSettingCtns = {};
    },
    // Each of the two, once true, stays so until the customer leaves.
    setHasVisitedSpamBlockSettings(state, { payload }: Given<boolean>) {
      if (payload) state.hasVisitedSpamBlockSettings = true;
    },
    setHasTermsAndConditionsAccepted(state, { payload }: Given<boolean>) {
      if (payload) state.hasTermsAndConditionsAccepted = true;
    },
  },
});

export const msdbDeviceDetailsReducer = slice.reducer;
reducerManager.registerReducer("msdbDeviceDetailsReducer", msdbDeviceDetailsReducer);

export const {
  setDevices,
  setCurrentDeviceDetails,
  setCurrentRingmoatSettingsCtns,
  setMsdbDevicesToggles,
  setHasVisitedSpamBlockSettings,
  setHasTermsAndConditionsAccepted,
} = slice.actions;

export const selectMsdbDeviceDetails = (state: RootState): MsdbDeviceDetails =>
  state.msdbDeviceDetailsReducer ?? initialState;
export const selectMsdbDevices = (state: RootState) => selectMsdbDeviceDetails(state).devices;

/** The phone in view, as it is now. */
export const selectCurrentMsdbDevice = (state: RootState): MsdbDevice | undefined => {
  const { devices, currentDevice } = selectMsdbDeviceDetails(state);
  return devices.find(({ ctn }) => ctn === currentDevice.ctn) ?? devices[0];
};
