export {
  getDevices,
  type ListedDevice,
  picturesOf,
  validatePricingObject,
} from "./devices";
export {
  getInsuranceData,
  getInsuranceName,
  getInsurancePrice,
  type InsurancePlan,
  orderedInsurance,
} from "./insurance";
export {
  type ChooseCurrentDeviceParams,
  type DeviceSelectionData,
  type DeviceSelectionItem,
  getDeviceSelectedData,
  type SelectedDeviceParams,
  UpgradeEligibilityStatus,
  type UpgradeLine,
} from "./lines";
export {
  getDeviceDetailsWithUpgradeDevice,
  getDeviceDetailsWithUserDevice,
  loadPhone,
} from "./loads";
export type {
  DeviceRecord,
  DeviceUpgradePayload,
  DeviceVariant,
  InsuranceLabels,
  InsuranceLegalInfo,
  LegacyInsurancePlan,
  PriceEntry,
  SentUpgradeDetails,
  TieredInsurancePlans,
  UpgradeLabels,
} from "./payload";
export { readSelectDeviceDetails } from "./payloadChecks";
export {
  closeErrorModal,
  closeModalAndCleanState,
  deleteDeviceDetails,
  getUpgradeDeviceSelector,
  selectChooseCurrentDeviceParams,
  selectUpgradeDevice,
  setChooseCurrentDeviceParams,
  setOpenedFromNative,
  setSelectedDeviceParams,
  upgradeDeviceDispatch,
} from "./upgradeDevice";
