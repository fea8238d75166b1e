export { BlockConfirmation } from "./BlockConfirmation";
export { DeviceNotShown } from "./DeviceNotShown";
export { DeviceDetailsPage } from "./details/DeviceDetailsPage";
export { EditButton } from "./details/EditButton";
export { deviceTypeName } from "./editor/deviceTypes";
export { EditDeviceDetailsPage } from "./editor/editorScreens";
export type { DeviceParams, DeviceScreenProps } from "./names";
export { type DeviceActions, useDeviceActions } from "./useDeviceActions";
export { useDevicesInfo } from "./useDevicesInfo";
