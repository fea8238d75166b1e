export { DeviceProfileCard } from "./device-card/DeviceProfileCard";
export type { ProfileCardData } from "./device-card/DeviceProfileCardWrapper";
export { profileFormResponse } from "./formResponse";
export { openProfile, openProfileEditor } from "./openProfile";
export { ProfileInitial } from "./ProfileInitial";
export { profileSummary } from "./profileSummary";
export { RenderDeviceList } from "./RenderDeviceList";
export { useHousehold } from "./useHousehold";
