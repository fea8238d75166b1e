/*
 * Joins the two slices of the household to the app's store and gives the other files their actions
 * and selectors. Importing it registers both reducers, under the names that the selectors here
 * read from the root state. Each selector falls back to its slice's initial state while the
 * reducer has no state there, so callers need no check of their own.
 */
import { getAppDispatch, getAppSelector, type RootState, reducerManager } from "@quarvel/core/store";
import type { NetworkDevice } from "@quarvel/features/home-network/names";
import { selectInternetAccount } from "@quarvel/features/support/state";
import { type ChosenAccountState, chosenAccountSlice } from "./chosenAccountSlice";
import { type DevicesState, devicesSlice } from "./devicesSlice";

reducerManager.registerReducer("profileDevicesSliceReducer", devicesSlice.reducer);
reducerManager.registerReducer("chosenAccountReducer", chosenAccountSlice.reducer);

export const {
  resetProfilesDevicesSlice,
  setCellularDevices,
  setConnectedDevicesStatus,
  setDeviceAndGroupApiData,
  setDeviceGroupSelectedBan,
  setDeviceGroupsLabel,
  setDeviceProfileId,
  setHardwareDevices,
  setHomeDevices,
  setLastUpdateTime,
  setMultipleCellularDevices,
  setMultipleNetworkDevices,
  setNetworkDevices,
  setNetworkDevicesForBan,
  setNewDeviceGroupName,
  setProfileDevices,
  setProfiles,
  setSelectedDeviceGroupIndex,
  setStatusDevice,
  setTotalDailyUsage,
} = devicesSlice.actions;

export const { accountChosen, resetActivityLanderBan, setAccounts, setBanLabels } =
  chosenAccountSlice.actions;

/**
 * Makes the selector for one field of the devices slice; its return type follows from the key. The
 * field is returned as it is stored, so a component draws anew only when that field gets another
 * value.
 */
const selector =
  <Key extends keyof DevicesState>(key: Key) =>
  (state: RootState): DevicesState[Key] =>
    (state.profileDevicesSliceReducer ?? devicesSlice.getInitialState())[key];

export const pdNetworkDevicesSelector = selector("networkDevices");
export const pdCellularDevicesSelector = selector("cellularDevices");
export const pdHardwareDevicesSelector = selector("hardwareDevices");
export const pdProfilesSelector = selector("profiles");
export const pdTotalDailyUsageSelector = selector("totalDailyUsage");
export const pdDeviceGroupsSelector = selector("deviceGroups");
export const pdDeviceGroupNetworkDevicesSelector = selector("deviceGroupDevices");
export const pdDeviceGroupLabelsSelector = selector("deviceGroupLabels");
export const pdDeviceGroupSelectedBanSelector = selector("deviceGroupSelectedBan");
export const pdSelectedDeviceGroupIndexSelector = selector("selectedDeviceGroupIndex");
export const pdHomeDevicesSelector = selector("homeDevices");
export const pdNewDeviceGroupNameSelector = selector("newDeviceGroupName");
export const selectConnectedDevicesServiceStatus = selector("serviceStatus");
export const selectLastUpdateTime = selector("lastUpdateTime");

/**
 * One shared array, since a new [] at each call would look like a change to useSelector and have
 * components draw again for nothing. It must not be altered.
 */
const NO_DEVICES: NetworkDevice[] = [];

/**
 * The devices of one home, whichever home the main list holds. A ban without an entry gives
 * NO_DEVICES, so the result can be mapped or filtered at once.
 */
export const pdNetworkDevicesByBanSelector = (ban: string) => (state: RootState) =>
  selector("networkDevicesByBan")(state)[ban] ?? NO_DEVICES;

/** The home whose list holds this device, whichever home was loaded last. */
export const selectBanOfDevice = (macId?: string) => (state: RootState) =>
  Object.entries(selector("networkDevicesByBan")(state)).find(([, devices]) =>
    devices.some((device) => device.macId === macId),
  )?.[0];

/**
 * Counterpart of the fallback above, for the slice that holds the accounts, their labels and
 * whether one has been chosen.
 */
const chosenAccount = (state: RootState): ChosenAccountState =>
  state.chosenAccountReducer ?? chosenAccountSlice.getInitialState();

export const selectAccounts = (state: RootState) => chosenAccount(state).accounts;
/** Nothing until the customer has chosen. */
export const selectSelectedBan = (state: RootState) =>
  chosenAccount(state).hasChosen ? selectInternetAccount(state)?.ban : undefined;
export const selectBanLabels = (state: RootState) => chosenAccount(state).labels;

// For services: they read once and are not told of changes.
export const getProfileDevicesSelector = getAppSelector;
export const getActivityLanderBanSelector = getAppSelector;
/**
 * Unlike the two above, this calls getAppDispatch while the file is being imported, and keeps what
 * it returns from then on.
 */
export const profileDevicesDispatch = getAppDispatch();
