import { Tempo } from "@quarvel/core/utils/pure";
import { dueDayOf, getFormattedBillDueDate } from "@quarvel/features/payments/dates";
import { owedCents } from "@quarvel/features/payments/model";
import type { Label } from "../labels";
import type { PaymentPageData } from "./usePageData";

/** The line over the amount: "Payment due tomorrow". The server has one sentence for a bill that is due and one that was. */
export function getPaymentDueDateText(
  { service, amountToPay, labels }: PaymentPageData,
  label: Label,
): string {
  const cents = owedCents(amountToPay);
  if (cents === undefined) return label("amountNotChecked");
  if (cents <= 0) return label("nothingToPay");
  const dueDay = dueDayOf(service);
  if (!dueDay) return label("paymentAmount");

  const words = {
    todayText: label("paymentDueTodayEyebrowText"),
    tomorrowText: label("paymentDueTomorrowEyebrowText"),
    yesterdayText: label("paymentDueYesterdayEyebrowText"),
  };
  const isOver = dueDay < Tempo.today() && !labels?.paymentDueDateLabel;
  const sentence = isOver ? "paymentWasDueLabel" : "paymentDueDateLabel";
  return label(sentence, getFormattedBillDueDate(words, dueDay));
}
