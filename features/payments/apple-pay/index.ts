export { type ApplePayData, authorizeApplePay } from "./authorizeApplePay";
