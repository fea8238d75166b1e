export type { CheckoutData, ClickToPayCard } from "./click-to-pay/clickToPayService";
export { loadRewardOffer } from "./loadRewardOffer";
export {
  choiceAmong,
  choiceOf,
  firstChoice,
  formatPaymentMethod,
  getAdbReportingMethodType,
  isSameMethod,
  type MethodChoice,
} from "./methodChoice";
export { isPaymentMethodEnabled } from "./methodRules";
export { openEditPaymentMethodPage } from "./openEditPaymentMethodPage";
export { PaymentMethodSelection } from "./PaymentMethodSelection";
export { PaymentRow } from "./PaymentRow";
export { paymentApi, useLazyRetrievePaymentMethodsQuery, useRetrievePaymentMethodsQuery } from "./paymentApi";
export { SelectPaymentMethod } from "./SelectPaymentMethod";
export { paymentMethodsTestIds, paymentsTestIds } from "./testIds";
export { type MethodPickerOptions, useMethodPicker } from "./useMethodPicker";
