import { type CalendarDay, centsToDecimal, Tempo, toCents } from "@quarvel/core/utils/pure";
import { type OneClickPaymentData, PaymentMethodType } from "@quarvel/features/payments/model";
import { dueDayOf } from "./dueDates";
import { isDateInFuture } from "./paymentDay";

const SCHEDULABLE: (PaymentMethodType | undefined)[] = [
  PaymentMethodType.CARD,
  PaymentMethodType.BANKACCOUNT,
];

/** Why a payment has to be made today. A bound is a decimal text. */
export type DateObstacle =
  | { kind: "points" | "immediateMethod" | "methodNotAllowed" | "nothingToSchedule" }
  | { kind: "amountTooHigh" | "amountTooLow"; bound: string };

export type DateSection =
  | { state: "hidden" }
  | { state: "disabled"; obstacle: DateObstacle }
  | { state: "enabled"; dueDay: CalendarDay; latestDay: CalendarDay };

export interface PaymentSoFar {
  amountDue: string;
  methodType: PaymentMethodType | undefined;
  isRewardsPointsApplied: boolean;
}

/** Whether this payment may be made on a later day, and if not, why. */
export function paymentDateSection(
  data: OneClickPaymentData,
  payment: PaymentSoFar,
  today: CalendarDay = Tempo.today(),
): DateSection {
  const { paymentOptionOne, eligibilityAmounts, paymentRecommendationDetails } = data;
  const dueDay = dueDayOf(data.service);
  const isScheduledAllowed = data.schedulePaymentAllowed && paymentOptionOne?.futurePaymentAllowed;
  if (!dueDay || !isScheduledAllowed || !eligibilityAmounts || !paymentRecommendationDetails) {
    return { state: "hidden" };
  }

  const disabled = (obstacle: DateObstacle): DateSection => ({ state: "disabled", obstacle });
  const { methodType } = payment;
  if (payment.isRewardsPointsApplied) return disabled({ kind: "points" });
  if (!methodType || !SCHEDULABLE.includes(methodType)) return disabled({ kind: "immediateMethod" });
  const latestDay = Tempo.serverDay(paymentOptionOne.latestPaymentDates?.[methodType]);
  if (!isDateInFuture(today, latestDay)) return disabled({ kind: "methodNotAllowed" });

  const cents = toCents(payment.amountDue) ?? 0;
  const most = toCents(eligibilityAmounts.maxAmountAllowed) ?? 0;
  const least = toCents(paymentRecommendationDetails.minimumTotalAmountByDueDate) ?? 0;
  if (most === 0) return disabled({ kind: "nothingToSchedule" });
  if (cents > most) return disabled({ kind: "amountTooHigh", bound: centsToDecimal(most) });
  if (cents < least) return disabled({ kind: "amountTooLow", bound: centsToDecimal(least) });
  return { state: "enabled", dueDay, latestDay };
}
