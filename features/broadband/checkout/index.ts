export { BroadbandCheckoutDeliveryAddressCard } from "./BroadbandCheckoutDeliveryAddressCard";
export { BroadbandCheckoutServiceAddressCard } from "./BroadbandCheckoutServiceAddressCard";
export {
  CHANGE_DELIVERY_ADDRESS_SHEET,
  ChangeDeliveryAddressSheet,
  changeDeliveryAddressModalActionSheetTestId,
} from "./ChangeDeliveryAddressSheet";
export { checkoutPageState, useBroadbandCheckout } from "./checkoutPageState";
export type {
  BroadbandCheckoutDeliveryAddressCardProps,
  BroadbandCheckoutPageState,
  BroadbandCheckoutServiceAddressCardProps,
  DeliveryAddressAnswer,
  DeliveryAddressRecord,
  DeliveryAddressRequest,
} from "./records";
export { broadbandApi, useLazyDeliveryAddressQuery } from "./state";
