export { type DateObstacle, type DateSection, paymentDateSection } from "./dateSection";
export {
  type DueDateLabels,
  dueDayOf,
  formatDay,
  getFormattedBillDueDate,
  isTodayEqualOrPastBillDueDate,
} from "./dueDates";
export {
  type DateWarning,
  futurePaymentDateVerification,
  getDateWarning,
  getPaymentCategory,
  isAutoPayPaused,
  isDateInFuture,
} from "./paymentDay";
export { clearPaymentArrangementDate, savePaymentDay, useSavedPaymentDay } from "./savedDay";
export { isNoPaymentMethodSelected, shouldDisableSwipeToPay } from "./swipeRules";
