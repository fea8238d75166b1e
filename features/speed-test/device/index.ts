export { DeviceSpeedTestModule } from "./DeviceSpeedTestModule";
export type { DeviceTest, FinishedDeviceTest } from "./deviceTest";
export { extractOoklaData } from "./engineResults";
export {
  getDeviceExtractedOoklaData,
  getSpeedTestSdkData,
  useExtractedOoklaData,
  useShouldShowQST,
} from "./latestResult";
export { handleSpeedTestRequestLocationPermission } from "./locationPermission";
export {
  buildConnectionFlags,
  carrierOf,
  isOtherCarrier,
  lookUpPhoneConnection,
  type PhoneConnection,
  usePhoneConnection,
} from "./phoneConnection";
export { postDeviceSpeedTest } from "./postDeviceSpeedTest";
export { type DeviceTestSetting, useDeviceTest } from "./useDeviceTest";
