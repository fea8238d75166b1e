export { useCardStyles } from "./cardStyles";
export { DeviceList } from "./devices/DeviceList";
export { SelectDeviceCard } from "./devices/SelectDeviceCard";
export { CreateNewDeviceGroup } from "./groups/CreateNewDeviceGroup";
export { AppIllustrationIcon, type GroupProps, GroupSummary, imageNamesOf } from "./groups/groupParts";
export { useGroupPause } from "./groups/useGroupPause";
export type { HomeDevicesCardData } from "./HomeScreenDevicesAndGroups";
export { RGOfflineCard, SelectionInfoCard } from "./infoCards";
export { DeviceAndGroupsLanderSectionSkeleton } from "./placeholders";
