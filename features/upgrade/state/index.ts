export {
  getDevices,
  type ListedDevice,
  validatePricingObject,
} from "./devices";
export {
  getInsuranceData,
  getInsuranceName,
  getInsurancePrice,
  type InsuranceData,
  type InsurancePlan,
  InsuranceType,
  orderedInsurance,
} from "./insurance";
export {
  type ChooseCurrentDeviceParams,
  type DeviceSelectionData,
  type DeviceSelectionItem,
  type DeviceSelectionTexts,
  type DeviceUpgradeInfo,
  getDeviceSelectedData,
  type SelectedDeviceParams,
  UpgradeEligibilityStatus,
  type UpgradeLine,
} from "./lines";
export {
  type DeviceDetailsQuery,
  getDeviceDetailsWithUpgradeDevice,
  getDeviceDetailsWithUserDevice,
  SelectDeviceMode,
} from "./loads";
export type {
  DeviceMedia,
  DeviceRecord,
  DeviceUpgradePayload,
  DeviceVariant,
  InsuranceLabels,
  InsuranceLegalInfo,
  LegacyInsurancePlan,
  LegacyInsurancePlans,
  PriceEntry,
  PromoPricing,
  ReferenceEntry,
  TieredInsurancePlan,
  TieredInsurancePlans,
  TieredInsuranceProduct,
  UpgradeLabels,
} from "./payload";
export { isInsuranceTiered, readSelectDeviceDetails } from "./payloadChecks";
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
  type UpgradeDeviceState,
  upgradeDeviceDispatch,
} from "./upgradeDevice";
