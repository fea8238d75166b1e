export { LoadingSpinner } from "@quarvel/ui/library/loading-spinner";
export {
  type AddonLink,
  getAddonItemStyle,
  MONTHLY_COST_POSTFIX,
  navigateToLink,
  sendAddonLinkClick,
} from "./addons";
export { DeviceImage } from "./DeviceImage";
export { followAction, type LineAction } from "./followAction";
export { LinePagePlaceholder } from "./LinePagePlaceholder";
export { OfLine } from "./OfLine";
export { lineDigits, lineOfParams, type PageLine } from "./pageLine";
export {
  selectDeviceListDataNoNorvo,
  selectDevicesSpecs,
  setCombinedDeviceListData,
  setDeviceListNoNorvo,
  setDevicesSpecs,
} from "./state";
export { DeviceStatus, InsuredResponse, InsuredStatus, WarrantyStatus } from "./statuses";
export { useCtn } from "./useCtn";
export { usePageLine } from "./usePageLine";
