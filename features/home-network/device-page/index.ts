export type { DevicePageParams } from "./names";
