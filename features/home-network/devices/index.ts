export { BlockConfirmation } from "./BlockConfirmation";
export { DeviceNotShown } from "./DeviceNotShown";
export { DeviceDetailsPage } from "./details/DeviceDetailsPage";
export { buildDeviceDetailsPageAnalytics } from "./details/detailsAnalytics";
export { createDeviceEditFormResponse } from "./editor/editAnalytics";
export { EditDeviceDetailsPage } from "./editor/editorScreens";
export type { DeviceParams, DeviceScreenProps } from "./names";
export { type DeviceActions, useDeviceActions } from "./useDeviceActions";
export { type DeviceInfo, useDevicesInfo } from "./useDevicesInfo";
