export type { Position } from "@quarvel/platform/location";
export { getCurrentLocation, getLocation } from "./location";
