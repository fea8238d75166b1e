export { type DateObstacle, eligibilityOn, paymentDateSection } from "./dateSection";
export {
  dueDayOf,
  formatDay,
  getFormattedBillDueDate,
  isTodayEqualOrPastBillDueDate,
} from "./dueDates";
export {
  futurePaymentDateVerification,
  getDateWarning,
  getPaymentCategory,
  isAutoPayPaused,
  isDateInFuture,
} from "./paymentDay";
export { clearPaymentArrangementDate, savePaymentDay, useSavedPaymentDay } from "./savedDay";
export { shouldDisableSwipeToPay } from "./swipeRules";
export { useToday } from "./useToday";
