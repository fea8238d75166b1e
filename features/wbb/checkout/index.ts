export type {
  WbbAgreement,
  WbbCheckoutAnswer,
  WbbDeliveryAddress,
  WbbOrderAnswer,
  WbbOrderRequest,
} from "./records";
export { WbbCheckout } from "./WbbCheckout";
