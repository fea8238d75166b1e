export { BuildAPlanCard, type BuildAPlanData } from "./BuildAPlanCard";
export { type AddALineData, WirelessAddALineCard } from "./WirelessAddALineCard";
export { WirelessDevicesCard } from "./WirelessDevicesCard";
export type { QuickAction, WirelessDevice } from "./wirelessDevice";
