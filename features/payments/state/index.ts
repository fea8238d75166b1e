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
export { selectPaymentHistory, setPaymentHistory } from "./paymentHistorySlice";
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
  type PaymentNotice,
  paymentNotice,
  type SentPayment,
  settleByHistory,
  usePaymentNotice,
  useSettledPayments,
} from "./sentPayments";
