export {
  getAutopayEligibility,
  getManageAutopay,
  retrieveAutopayDiscounts,
  retrieveProductDetails,
  shouldShowTenderTypePromotion,
} from "./autopayOffers";
export { createPDF } from "./createPDF";
export { getSelectedAccount } from "./getSelectedAccount";
export { handleGenericGetDataError } from "./handleGenericGetDataError";
export { navigateToAutoPay, type OpenManageAutopayOptions, openManageAutopay } from "./openManageAutopay";
export { navigateToManagePaymentMethodsPage, openManagePaymentMethods } from "./openManagePaymentMethods";
export { openOneClickPayment, openPaymentLandingPage, prepareOneClickPayment } from "./openOneClickPayment";
export { getPaymentHistoryData, openPaymentHistory } from "./openPaymentHistory";
