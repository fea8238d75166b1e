export { EntryCardContent } from "./EntryCardContent";
export { SpeedTestCard, WLSSpeedTestCard } from "./SpeedTestCard";
export { SpeedTestEntryCard } from "./SpeedTestEntryCard";
export { WirelessDeviceSpeedtestCard } from "./WirelessDeviceSpeedtestCard";
