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
  selectedDeviceIconSourceSelector,
  setSelectedDeviceIconSource,
  wirelessPlanConfigurationDispatch,
} from "./deviceIcon";
export type {
  CartItemId,
  KeepMyNumberPortInDetails,
  LinePurchase,
  LostAdd,
  NewNumberPortInDetails,
  NumberPortInSelection,
  PortInDiscount,
} from "./linePurchase";
export {
  buyNewDevicePDPActions,
  buyNewdevicePDPDispatch,
  selectNewDevicePurchase,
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
