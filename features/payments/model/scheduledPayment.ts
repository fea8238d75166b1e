import { type CalendarDay, Tempo } from "@quarvel/core/utils/pure";
import type { BillingService } from "./services";

/** Over a long weekend a bank takes five days: before a week has passed, who is asked again may pay twice. */
const MOST_DAYS_TO_ARRIVE = 7;

/** The payment that is still to come. One that was never made goes on standing in the carrier's answers. */
export function scheduledPaymentOf(
  { scheduledPayment }: Pick<BillingService, "scheduledPayment">,
  today: CalendarDay = Tempo.today(),
): BillingService["scheduledPayment"] {
  const day = Tempo.serverDay(scheduledPayment?.scheduledPaymentDate);
  const isOver = day !== undefined && Tempo.daysBetween(day, today) > MOST_DAYS_TO_ARRIVE;
  return isOver ? undefined : scheduledPayment;
}
