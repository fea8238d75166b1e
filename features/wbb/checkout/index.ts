export type {
  WbbCheckoutAnswer,
  WbbDeliveryAddress,
  WbbOrderAnswer,
  WbbOrderRequest,
} from "./records";
export { WbbCheckout } from "./WbbCheckout";
