export type { DeviceAssociationData } from "./association/DeviceAssociationCard";
export type { DevicePageParams } from "./names";
