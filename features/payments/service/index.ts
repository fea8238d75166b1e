export {
  type AutopayCard,
  autopayThing,
  doubtAutopay,
  isAutopayOn,
  keepAutopay,
  keepMethods,
} from "./confirmedChanges";
export { getPaymentMethods, isDravielBan } from "./getPaymentMethods";
export { isPaymentMethodError } from "./isPaymentMethodError";
export { accountOfCard, knownAccount } from "./knownAccount";
export { leavingMethodIds } from "./leavingMethods";
export {
  askPayments,
  getFromPayments,
  PaymentRefusal,
  paymentRequest,
  postToPayments,
  refusalIn,
  SERVICE_TIMEOUT_MS,
} from "./paymentRequest";
export {
  addPaymentMethod,
  type BillPdfRequest,
  fetchPaymentHistoryData,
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
export {
  addUpdateCardOnFile,
  deletePaymentMethodData,
  editPaymentMethodData,
  getPaymentMethodsData,
} from "./storedMethodsService";
