export {
  ADD_OPTION_TYPE,
  type AddMethodAnswer,
  AddMethodId,
  type AddMethodRequest,
  type AddOption,
  type AddPaymentData,
  AddPaymentFill,
  type AddPaymentLabels,
  type FormField,
  type FormPage,
  type FormPages,
  type LinkedAccount,
  TrustlyResultType,
  TrustlyStatusCode,
  type TypedMethod,
} from "./addPayment";
export type { MakePaymentAnalyticsParams } from "./analyticsParams";
export {
  AutoPayCustomUrls,
  type AutoPayDetails,
  type AutoPayDiscount,
  AutoPayEventType,
  AutoPayStatus,
  AutopayToggled,
  isEnrolledIn,
  type ManageAutoPayAnswer,
  PromoServiceType,
  type TenderTypePromotion,
  withAnswer,
} from "./autopay";
export {
  BILL_PDF_TIMEOUT_MS,
  CHECK_BANK_ACCOUNT_NUMBER_ACTION_SHEET,
  CHECK_ROUTING_NUMBER_ACTION_SHEET,
  CVV_ACTION_SHEET,
  EDIT_PAYMENT_AMOUNT_ACTION_SHEET,
  EDIT_SPECIFY_PAYMENT_AMOUNT_ACTION_SHEET,
  FlowID,
  FlowType,
  PAYMENT_METHOD_SELECTION_ACTION_SHEET,
  retryNumber,
  retryTimeout,
} from "./flows";
export {
  type PaymentActivity,
  type PaymentHistoryAnswer,
  type PaymentHistoryLabels,
  PaymentHistoryMethod,
  SplitPaySourceCode,
} from "./history";
export type { Labels, ToastLabels } from "./labels";
export {
  BillAndPayActionIcon,
  BillAndPayCustomUrls,
  type Cta,
  NavigationTypes,
  VovovavazPrimaryCta,
  type WebLink,
} from "./links";
export { type Amount, isCredit, owedCents } from "./money";
export type {
  MakeAPaymentHeaderInfo,
  OneClickAnalytics,
  OneClickLabels,
  OneClickPaymentData,
  PaymentAnswer,
} from "./oneClickPayment";
export { PaymentErrorCode } from "./paymentErrorCodes";
export {
  BankAccountType,
  BankAccountTypes,
  MethodIcon,
  PaymentMethod,
  type PaymentMethodEligibility,
  type PaymentMethodInfo,
  PaymentMethodType,
  type PaymentProfile,
  type PaymentSelection,
  PaymentType,
  paymentMethods,
  type RewardOffer,
  type RewardsInfo,
  type TypedBankAccount,
  type TypedCard,
} from "./paymentMethods";
export { scheduledPaymentOf } from "./scheduledPayment";
export {
  AddPaymentMethodStackScreenName,
  AutoPayScreenName,
  BillAndPaymentStackScreenName,
  EditPaymentScreenName,
  PaymentArrangementScreenName,
  PaymentArrangementStackScreens,
  PaymentHistoryScreenName,
  PaymentHistoryZidaruduScreenName,
  PaymentScreenName,
  RedeemRewardsPointsForBillPayStackScreens,
} from "./screenNames";
export {
  type BalanceSummary,
  type BillingService,
  type CombinedAccountType,
  type SelectedAccount,
  ServiceIcons,
  ServiceName,
} from "./services";
export {
  AccountStatus,
  type AlertStatus,
  MessageIcons,
  NOT_PAID,
  PaymentCategory,
  PaymentStatus,
  PaymentStatusResponseCode,
  PaymentSuccessStatus,
  ShadeBoxColor,
  statusCodes,
  statusWord,
  successFlags,
} from "./status";
export type {
  MethodUpdate,
  PaymentMethodsAnswer,
  PaymentMethodsData,
} from "./storedMethods";
export {
  type Agreement,
  PaymentEventTypes,
  PDFDirectory,
  PDFFileNames,
  type Terms,
  termsFor,
  termsOfOffer,
} from "./terms";
