export { type AllDevicesSpecs, useLazyAllDevicesSpecsQuery } from "./state";
