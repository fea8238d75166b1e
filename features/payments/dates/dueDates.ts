import { getCurrentLanguage, isCurrentLanguageSpanish } from "@quarvel/core/i18n";
import { type CalendarDay, Tempo } from "@quarvel/core/utils/pure";
import type { BillingService } from "@quarvel/features/payments/model";

/** What the date rules read of an account. */
export type AccountDates = Pick<BillingService, "accountBalanceSummaryDetails" | "autoPayDetails">;

interface DueDateLabels {
  todayText?: string;
  tomorrowText?: string;
  yesterdayText?: string;
}

export const dueDayOf = (account: AccountDates | undefined): CalendarDay | undefined =>
  Tempo.serverDay(account?.accountBalanceSummaryDetails?.billDueDate);

/** The format is the English one; Spanish puts the day before the month. */
export function formatDay(day: CalendarDay, format = "MMM D"): string {
  const ordered = isCurrentLanguageSpanish() ? format.replace(/^(M{3,4}) DD?,?/, "D $1") : format;
  return Tempo(day).locale(getCurrentLanguage()).format(ordered);
}

/** The word for a day next to today where there is one, else "Mar 5". */
export function getFormattedBillDueDate(
  { todayText, tomorrowText, yesterdayText }: DueDateLabels,
  dueDate: string | undefined,
  today: CalendarDay = Tempo.today(),
): string | undefined {
  const day = Tempo.serverDay(dueDate);
  if (!day) return undefined;
  return [yesterdayText, todayText, tomorrowText][Tempo.daysBetween(today, day) + 1] || formatDay(day);
}

export function isTodayEqualOrPastBillDueDate(
  account: AccountDates | undefined,
  today = Tempo.today(),
): boolean {
  const dueDay = dueDayOf(account);
  return dueDay !== undefined && today >= dueDay;
}
