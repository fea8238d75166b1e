export { getAccountInfo, selectAccountInfo, setSelectedAccount } from "./accountInfo";
export type { BanLabels } from "./chosenAccountSlice";
export {
  type HomeThing,
  readingOfHome,
  readingOfThing,
  THING_LISTS,
  type ThingList,
  withConfirmedThings,
} from "./confirmedThings";
export { getConnectedDevices, getConnectedMobilityDevices, getHome } from "./devicesService";
export { ConnectedDevicesServiceStatus } from "./devicesSlice";
export { isOverPriorityLimit, pauseAndBlockLimits, useBlockLimit } from "./limits";
export {
  fetchDevices,
  getLoadedBan,
  refreshCardsQuietly,
  refreshDeviceAndProfileData,
  refreshInternetLanderData,
  refreshQuietly,
  refreshWhenPausesEnd,
  reloadHome,
  showDevicesOf,
  startConnectedDevicesService,
} from "./loads";
export { getProfileCellularDevices, getProfileNetworkDevices } from "./members";
export { addressEndsOf, spokenName } from "./namesakes";
export { dispatchProfileDeviceStateInfo, selectProfileDeviceState } from "./pauseStatus";
export {
  accountChosen,
  getActivityLanderBanSelector,
  getProfileDevicesSelector,
  pdCellularDevicesSelector,
  pdDeviceGroupLabelsSelector,
  pdDeviceGroupNetworkDevicesSelector,
  pdDeviceGroupSelectedBanSelector,
  pdDeviceGroupsSelector,
  pdHardwareDevicesSelector,
  pdHomeDevicesSelector,
  pdNetworkDevicesByBanSelector,
  pdNetworkDevicesSelector,
  pdNewDeviceGroupNameSelector,
  pdProfilesSelector,
  pdSelectedDeviceGroupIndexSelector,
  pdTotalDailyUsageSelector,
  profileDevicesDispatch,
  resetActivityLanderBan,
  resetProfilesDevicesSlice,
  selectAccounts,
  selectBanLabels,
  selectBanOfDevice,
  selectConnectedDevicesServiceStatus,
  selectLastUpdateTime,
  selectSelectedBan,
  setAccounts,
  setBanLabels,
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
} from "./state";
export { useDeliveredList } from "./useDeliveredList";
export { unlistedAmong, wholeDevice, wholeDevices, wholeHomeDevice } from "./wholeDevice";
