export { retrieveProductDetails, shouldShowTenderTypePromotion } from "./autopayOffers";
export { createPDF } from "./createPDF";
export { handleGenericGetDataError } from "./handleGenericGetDataError";
export { navigateToAutoPay, openManageAutopay } from "./openManageAutopay";
export { openManagePaymentMethods } from "./openManagePaymentMethods";
export {
  openOneClickPayment,
  openPaymentLandingPage,
  storeAndValidateOneClickPaymentData,
} from "./openOneClickPayment";
export { openPaymentArrangement } from "./openPaymentArrangement";
export { getPaymentHistoryData, openPaymentHistory } from "./openPaymentHistory";
