export {
  type ByodDeviceDetails,
  type ByodPurchase,
  byodPDPActions,
  byodPDPDispatch,
  dispatchSetFulfillmentSelection,
  selectByodPDPDeviceDetails,
  selectByodPurchase,
} from "./byodPurchase";
export {
  type ChosenExtras,
  extrasChosenFor,
  forgetExtras,
  keepExtras,
  purchaseOf,
} from "./chosenExtras";
export {
  selectedDeviceIconSourceSelector,
  setSelectedDeviceIconSource,
  wirelessPlanConfigurationDispatch,
} from "./deviceIcon";
export {
  type Accessory,
  extrasOf,
  type ForPhone,
  type SelectedAccessories,
  type SelectedInsurance,
  type SelectedStrivo,
} from "./extras";
export {
  type CartItemId,
  itemIdOf,
  type KeepMyNumberPortInDetails,
  type LinePurchase,
  type LostAdd,
  type NewNumberPortInDetails,
  type NumberPortInSelection,
  type PortInDiscount,
} from "./linePurchase";
export {
  buyNewDevicePDPActions,
  buyNewdevicePDPDispatch,
  selectNewDevicePurchase,
  selectPortInDiscount,
  selectUnfinishedPurchase,
} from "./newDevicePurchase";
export {
  clearNumberPortInSelection,
  dispatchSetNumberPortInSelection,
  getKeepMyNumberPortInDetails,
  getNewNumberPortInDetails,
  type NumberFields,
  numberFieldsOf,
  selectPurchaseOf,
  updateNumberPortInSelection,
  updatePortInDiscount,
  updatePortInKeepMyNumberSelection,
  updatePortInNewNumberSelection,
} from "./numberChoice";
export { useAsOffered } from "./useAsOffered";
export { CAPACITY_PRESSED, keepWantedCapacity, useWantedCapacity } from "./wantedCapacity";
