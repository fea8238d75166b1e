export { getPaymentMethods, isAddOption, isDravielBan } from "./getPaymentMethods";
export { isPaymentMethodError } from "./isPaymentMethodError";
export {
  getFromPayments,
  PaymentRefusal,
  type PaymentRoute,
  paymentRequest,
  postToPayments,
  SERVICE_TIMEOUT_MS,
} from "./paymentRequest";
export {
  addPaymentMethod,
  type BillPdf,
  type BillPdfRequest,
  getAddPaymentMethodData,
  getAutopayDiscount,
  getBillPdf,
  getManageAutoPayData,
  getOneClickPaymentData,
  getPaymentEligibility,
  getProductDetails,
  getTrustlyLimitedData,
  getTrustlyRequestSignature,
  retrieveAutopayEligibility,
  retrieveRewardsPointsData,
  sendPayment,
  setAutoPayValue,
} from "./paymentsService";
