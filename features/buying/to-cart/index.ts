export { type AddAddOnsAnswer, type AddAddOnsRequest, addAddOns, fitAddOns } from "./addAddOns";
export { addLineToCart, CartReason, highestLosgId } from "./addLine";
export { addNewDeviceToCart, newDeviceRequestOf, type PhoneInTrade } from "./addNewDevice";
export { useNewDevicePurchase } from "./beginNewDevice";
export { type CartStatus, cartWarningOf, checkCartStatus, createToastContext } from "./cartStatus";
export { isCartFromBefore, keepCartLine } from "./keepCartLine";
export { linesInCart, lookInCart, newLineIn } from "./lookInCart";
export {
  goOnWithPhone,
  leaveProductPage,
  navigateToNextStep,
  planPageAfter,
  removePDPFromNavigateState,
} from "./nextStep";
export { putOnLine } from "./putOnLine";
export { hasLeftCart } from "./selectIsInCart";
export {
  type CartOutcome,
  conflictCodeOf,
  getCartErrorCode,
  judgeAdd,
  type MissedAdd,
  sendToCart,
} from "./sendToCart";
export {
  goToCart,
  showQuarvelToastGeneralErrorAndGoToCart,
  showQuarvelToastGoToCartToAddMoreLine,
  tellMissedAdd,
  tellMissedLine,
  type WebRedirectionToast,
} from "./toasts";
export { useAdd } from "./useAdd";
export { LeaveWithLine, useLeaveWithLine } from "./useLeaveWithLine";
