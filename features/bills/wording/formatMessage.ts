/*
 * Words the due date of a bill in two parts: a sentence without its date, and the day that follows
 * it. What is owed decides whether there is anything to say, and the days between the due day and
 * today decide between the past due and the plain wording.
 */
import { type CalendarDay, Tempo, toCents } from "@quarvel/core/utils/pure";
import type { BillService } from "@quarvel/features/bills/model";
import { dueDayOf, getFormattedBillDueDate } from "@quarvel/features/payments/dates";
import { isCredit } from "@quarvel/features/payments/model";
import type { BillLabels } from "./labels";

interface DueMessage {
  message?: string;
  /** Follows the message, in a bolder style. */
  inlineMessage?: string;
}

/** When a bill is or was due; nothing while nothing is owed. */
export function formatMessage(
  labels: BillLabels,
  service: BillService,
  today: CalendarDay = Tempo.today(),
): DueMessage {
  const { amountDue, amountPastDue, billDueDate } = service.accountBalanceSummaryDetails ?? {};
  const isOwed = [amountDue, amountPastDue].some((amount) => (toCents(amount) ?? 0) > 0);
  if (!isOwed || isCredit(service)) return {};
  const dueDay = dueDayOf(service);
  if (!dueDay) return { message: labels.checkBackToSeeDueDate };

  // Days are compared, not their words, which are others in Spanish.
  const daysLate = Tempo.daysBetween(dueDay, today);
  // One day late is enough by itself. From the second day on the service must also say that it is
  // past due: three days late without `isPastDue` still reads as due.
  const isLate = daysLate === 1 || (daysLate > 0 && service.isPastDue);
  // A past due label that is empty without its placeholder gives way to the plain one.
  const message =
    (isLate && withoutPlaceholder(labels.paymentPastDue)) || withoutPlaceholder(labels.paymentDue);
  const dayWords = {
    todayText: labels.paymentPastDueTodayStatusMessage,
    tomorrowText: labels.paymentPastDueTomorrowStatusMessage,
    yesterdayText: labels.paymentPastDueYesterdayStatusMessage,
  };
  return message ? { message, inlineMessage: getFormattedBillDueDate(dayWords, billDueDate, today) } : {};
}

/**
 * Takes out the first placeholder, since the day is told by `inlineMessage`.
 */
const withoutPlaceholder = (label: string) => label.replace(/\[\[.*?]]/, "");
