import { type CalendarDay, Tempo } from "@quarvel/core/utils/pure";
import { PaymentCategory } from "@quarvel/features/payments/model";
import { type AccountDates, dueDayOf } from "./dueDates";

export const isDateInFuture = (today: CalendarDay, day: CalendarDay | undefined): day is CalendarDay =>
  day !== undefined && day > today;

/** The day as a payment carries it: empty for a payment that is made now. */
export const futurePaymentDateVerification = (day: CalendarDay | undefined, today: CalendarDay): string =>
  isDateInFuture(today, day) ? day : "";

export function getPaymentCategory(
  day: CalendarDay | undefined,
  today: CalendarDay,
  dueDay: CalendarDay = today,
): PaymentCategory {
  if (!isDateInFuture(today, day)) return PaymentCategory.PAY_TODAY;
  return day <= dueDay ? PaymentCategory.PAY_SCHEDULED : PaymentCategory.PAY_ARRANGED;
}

/** A payment scheduled up to the due date takes the place of the next automatic one; a payment today never does. */
export const isAutoPayPaused = (account: AccountDates, day: CalendarDay | undefined, today = Tempo.today()) =>
  Boolean(account.autoPayDetails?.cancelNextAutopayPaymentAllowed) &&
  getPaymentCategory(day, today, dueDayOf(account)) === PaymentCategory.PAY_SCHEDULED;

interface DateWarningLabels {
  afterDueDateText: string;
  autoPayPausedText: string;
  autoPayPaymentAfterDueDate: string;
  autoPayWillBePausedTitle: string;
  autoPayWillBePausedText: string;
}

interface DateWarning {
  isScheduledDateAfterDueDate: boolean;
  title?: string;
  text: string;
}

/** What a customer should know before paying on a later day. */
export function getDateWarning(
  dueDay: CalendarDay | undefined,
  day: CalendarDay | undefined,
  labels: DateWarningLabels,
  isAutoPay = false,
): DateWarning | null {
  if (!day || !dueDay) return null;
  const isScheduledDateAfterDueDate = day > dueDay;
  if (!isAutoPay) {
    return isScheduledDateAfterDueDate
      ? { isScheduledDateAfterDueDate, text: labels.afterDueDateText }
      : null;
  }
  return isScheduledDateAfterDueDate
    ? {
        isScheduledDateAfterDueDate,
        title: labels.autoPayPausedText,
        text: labels.autoPayPaymentAfterDueDate,
      }
    : {
        isScheduledDateAfterDueDate,
        title: labels.autoPayWillBePausedTitle,
        text: labels.autoPayWillBePausedText,
      };
}
