export { applePay } from "./applePay";
export type {
  ApplePay,
  ApplePayContact,
  ApplePayDetails,
  ApplePayItem,
  ApplePayMethod,
  ApplePayResponse,
} from "./types";
