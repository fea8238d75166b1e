export { DeviceStatusSectionView } from "./DeviceStatusSectionView";
export { DeviceStatus } from "./deviceStatus";
export { AutoPayIcon, OutageHotSpot } from "./statusIcons";
export { type Prop65Warning, Warnings, type WarningsProps, warningInfoIcon } from "./Warnings";
