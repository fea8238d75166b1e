export { Icon } from "./Icon";
export { openDeviceDetailsInfo } from "./openDeviceDetailsInfo";
export { SpecificationList } from "./Specs";
export { FeatureLabelInfo, Features, InTheBox, inTheBoxItem, Overview } from "./sections";
export {
  getUpdatedDeviceSpecification,
  isCompatibleSimIncludeESim,
  type SpecificationSection,
} from "./specifications";
export type { DeviceDetailsInfoData } from "./state";
