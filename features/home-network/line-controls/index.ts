export type { ControlCenterData } from "./WLSControlCenterCard";
export type { DeviceHeaderData } from "./WLSDetailHeaderCard";
