export {
  type AddLineAnswer,
  addLineToCart,
  CartReason,
  highestLosgId,
  type LineToAdd,
} from "./addLine";
export {
  addNewDeviceToCart,
  type NewDeviceToAdd,
  newDeviceRequestOf,
  type PhoneInTrade,
} from "./addNewDevice";
export { beginNewDevice } from "./beginNewDevice";
export { type CartStatus, cartWarningOf, checkCartStatus, createToastContext } from "./cartStatus";
export { leaveProductPage, navigateToNextStep, removePDPFromNavigateState } from "./nextStep";
export { type CartOutcome, type CartRequest, getCartErrorCode, sendToCart } from "./sendToCart";
export {
  goToCart,
  showQuarvelToastGeneralErrorAndGoToCart,
  showQuarvelToastGoToCartToAddMoreLine,
  type WebRedirectionToast,
} from "./toasts";
export { useLeaveWithLine } from "./useLeaveWithLine";
