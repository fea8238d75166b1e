export {
  sendAnalyticsImpressionClick,
  sendAnalyticsLinkClick,
  sendLinkClick,
  sendMakePaymentLinkClick,
  sendMakePaymentMethodSelectionLinkClick,
} from "./clicks";
export {
  onSelectPaymentMethodWithRewardsEvent,
  outcomeOf,
  sendAddPaymentMethodSaveSubmitEvent,
  sendMakePaymentSubmitEvent,
  sendManageAutoPaySubmitEvent,
  sendSignIntoBankSubmitEvent,
  sendSystemEventOnGenericErrorDisplayOnAccountOverview,
} from "./outcomes";
export {
  sendAnalyticsPageLoad,
  sendMakePaymentMethodSelectionPageLoad,
  sendMakePaymentPageLoadUpdated,
  sendManageAutoPayPageLoad,
  sendPaymentPageLoad,
  storeAnalyticsMakePaymentPageParams,
} from "./pageLoads";
export {
  LinkName,
  makePaymentAddPaymentMethodPage,
  makePaymentAddPCreditDebitCardPage,
  makePaymentErrorModalPage,
  makePaymentMethodSelectionPage,
  makePaymentPage,
  makePaymentSelectBankOption,
  manageAutoPayModalPage,
  manageStoredPaymentPage,
  oneClickPaymentCtaButtons,
  type PaymentLink,
  type PaymentPage,
  PaymentPageDestinationUrl,
  PaymentPageName,
  pageModelOf,
  paymentHistoryPage,
  routeNameToPageType,
} from "./vocabulary";
