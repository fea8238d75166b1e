export {
  type AddLineAnswer,
  addLineToCart,
  CART_BYOD_CONFLICT_CLEAR_CART_STATUS,
  CartReason,
  highestLosgId,
  type LineToAdd,
} from "./addLine";
export { leaveProductPage, navigateToNextStep, removePDPFromNavigateState } from "./nextStep";
export { type CartOutcome, type CartRequest, getCartErrorCode, sendToCart } from "./sendToCart";
export {
  goToCart,
  showQuarvelToastGeneralErrorAndGoToCart,
  showQuarvelToastGoToCartToAddMoreLine,
  type WebRedirectionToast,
} from "./toasts";
