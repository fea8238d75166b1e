export { autopayOffersSelector, setAutopayOffers } from "./autopayOffersSlice";
export {
  addPaymentDataSelector,
  bankAccountFormPageSelector,
  billAndPaymentAddPaymentMethodLabelsSelector,
  billAndPaymentAnalyticsMakePaymentPageParamsSelector,
  billAndPaymentCardDataSelector,
  billAndPaymentDispatch,
  billAndPaymentLabelsSelector,
  billAndPaymentOneClickPaymentDataSelector,
  billAndPaymentSelectedAccountSelector,
  cardFormPageSelector,
  deepLinkBanSelector,
  deepLinkNavigationLinkSelector,
  type ManageAutoPayData,
  manageAutoPayDataSelector,
  paymentArrangementCalendarDataSelector,
  paymentMethodErrorCodeSelector,
  paymentMethodsDataSelector,
  setAnalyticsMakePaymentPageParams,
  setBankAccountType,
  setBillAndPaymentCardData,
  setDeepLinkBan,
  setDeepLinkNavigationLink,
  setLimitedPaymentDataFailureCount,
  setManageAutoPayData,
  setNewPaymentMethod,
  setOneClickPaymentData,
  setPaymentArrangementCalendarData,
  setPaymentLabels,
  setPaymentMethodErrorCode,
  setPaymentMethodsData,
  setPaymentMethodsNames,
  setSelectedAccount,
  setShowInfoDialogBanner,
  setTrustlyFailureCount,
  setWasCalledWithDeepLink,
  trustlyFailureCountSelector,
  updateTrustlyFailureCount,
  wasCalledWithDeepLinkSelector,
} from "./billAndPaymentSlice";
export { CommonBillAndPaymentModule } from "./CommonBillAndPaymentModule";
export { dispatchResult } from "./dispatchResult";
export { mustSayFormPaid, useFormPayment } from "./formPayment";
export { selectPaymentHistory, setPaymentHistory } from "./paymentHistorySlice";
export {
  asksTheSame,
  type PaymentNotice,
  paymentNotice,
  usePaymentNotice,
  useUncountedPayments,
} from "./paymentNotice";
export { isPaying, paymentsBegun } from "./paymentsUnderWay";
export {
  clearRewardPointsData,
  rewardAmountAppliedSelector,
  rewardCardDetailsSelector,
  rewardOfferDetailsSelector,
  setRewardAmountApplied,
  setRewardCardDetails,
  setRewardOfferDetails,
} from "./rewardPointsSlice";
export { selectSelectedAccountNumber, setSelectedAccountNumber } from "./selectedAccountNumberSlice";
export {
  beginPayment,
  isPaymentOpen,
  noteRefusal,
  type PaymentEnd,
  type SentPayment,
  settleByHistory,
  useSettledPayments,
} from "./sentPayments";
