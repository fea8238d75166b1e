import { Tempo, toCents } from "@quarvel/core/utils/pure";
import { dueDayOf, getFormattedBillDueDate } from "@quarvel/features/payments/dates";
import type { BillingService } from "@quarvel/features/payments/model";
import type { Label } from "../labels";

/** The line over the amount: "Payment due tomorrow". */
export function getPaymentDueDateText(service: BillingService, label: Label): string {
  if ((toCents(service.amount?.amountDue) ?? 0) <= 0) return label("nothingToPay");
  const dueDay = dueDayOf(service);
  if (!dueDay) return label("paymentAmount");

  const words = {
    todayText: label("paymentDueTodayEyebrowText"),
    tomorrowText: label("paymentDueTomorrowEyebrowText"),
    yesterdayText: label("paymentDueYesterdayEyebrowText"),
  };
  const sentence = dueDay < Tempo.today() ? "paymentWasDueLabel" : "paymentDueDateLabel";
  return label(sentence, getFormattedBillDueDate(words, dueDay));
}
