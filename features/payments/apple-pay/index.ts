export { type ApplePayData, authorizeApplePay } from "./authorizeApplePay";
export { useHasApplePay } from "./useHasApplePay";
