export {
  getUnsupportedCustomerHandOffModalData,
  type HandOffContent,
} from "./handOffContent";
export { libertyIcon } from "./libertyIcon";
export { unsupportedCustomerHandOffScreen } from "./screen";
export { UnsupportedCustomerHandOffScreenName } from "./screenNames";
export { startUnsupportedCustomerHandOffFlow } from "./startHandOff";
export { UnsupportedCustomerHandOffModal } from "./UnsupportedCustomerHandOffModal";
export { UnsupportedCustomerNavigator } from "./UnsupportedCustomerNavigator";
