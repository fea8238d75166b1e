export type { DeviceLocation, LocationAnswer, LocationChoice, LocationLabels } from "./records";
