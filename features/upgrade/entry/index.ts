export { DeviceUpgradeStackScreenName, type UpgradeParams } from "./names";
export { type AllDevicesSpecs, useLazyAllDevicesSpecsQuery } from "./state";
