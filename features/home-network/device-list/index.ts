export { ConnectedDevicesModal, type ConnectedDevicesTexts } from "./ConnectedDevicesModal";
export type { DeviceFilter } from "./deviceFilters";
