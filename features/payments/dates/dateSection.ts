/*
 * Decides whether a payment may be put off to a later day and up to which day, or names what
 * stands in the way. paymentDateSection runs its checks in a fixed order and returns the first
 * obstacle it meets, while eligibilityOn starts from a day and tells which kinds of method may pay
 * on it. Both get the last possible day from latestDayOf. Days are texts that sort in calendar
 * order, so they are compared directly.
 */
import { type CalendarDay, centsToDecimal, Tempo, toCents } from "@quarvel/core/utils/pure";
import {
  type OneClickPaymentData,
  type PaymentMethodEligibility,
  PaymentMethodType,
} from "@quarvel/features/payments/model";
import { dueDayOf } from "./dueDates";
import { isDateInFuture } from "./paymentDay";

/** Why a payment has to be made today. A bound is a decimal text. */
export type DateObstacle =
  | { kind: "points" | "immediateMethod" | "methodNotAllowed" | "nothingToSchedule" }
  | { kind: "amountTooHigh" | "amountTooLow"; bound: string };

type DateSection =
  | { state: "hidden" }
  | { state: "disabled"; obstacle: DateObstacle }
  | { state: "enabled"; dueDay: CalendarDay; latestDay: CalendarDay };

export interface PaymentSoFar {
  amountDue: string;
  methodType: PaymentMethodType | undefined;
  isRewardsPointsApplied: boolean;
}

/**
 * Counts only where the answer brings no latest dates: due on 10 March and seen on 1 March, a bill
 * can be paid until 24 March.
 */
const DAYS_OF_GRACE = 14;

type SchedulableType = Extract<PaymentMethodType, "CARD" | "BANKACCOUNT">;

const isSchedulable = (methodType: PaymentMethodType | undefined): methodType is SchedulableType =>
  methodType === PaymentMethodType.CARD || methodType === PaymentMethodType.BANKACCOUNT;

/** The last day on which a method of that kind may pay; absent where it can only pay now. */
function latestDayOf(
  { paymentMethodEligibility, paymentOptionOne, service }: OneClickPaymentData,
  methodType: SchedulableType,
  today: CalendarDay,
): CalendarDay | undefined {
  const kind = methodType === PaymentMethodType.CARD ? "card" : "bank";
  // Without a record no kind is ruled out; only a record that denies this kind does so.
  if (paymentMethodEligibility && !paymentMethodEligibility[kind]) return undefined;
  const latestDates = paymentOptionOne?.latestPaymentDates;
  // Dates that were sent have the last word: a kind without one among them gets no days of grace
  // instead.
  if (latestDates) return Tempo.serverDay(latestDates[methodType]);
  const dueDay = dueDayOf(service) ?? today;
  // Counts from the later of the two days, so a bill due on 1 March and seen on 10 March still
  // runs to 24 March.
  return Tempo.addDays(dueDay > today ? dueDay : today, DAYS_OF_GRACE);
}

/** The kinds of method that may pay on that day. */
export function eligibilityOn(day: CalendarDay, data: OneClickPaymentData): PaymentMethodEligibility {
  // An empty text sorts before any day, so a kind without a latest day is refused.
  const mayPay = (methodType: SchedulableType) => day <= (latestDayOf(data, methodType, Tempo.today()) ?? "");
  return { card: mayPay(PaymentMethodType.CARD), bank: mayPay(PaymentMethodType.BANKACCOUNT) };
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
  // Has to come before latestDayOf, which takes only the two schedulable types; a payment with no
  // method yet ends here too.
  if (!isSchedulable(methodType)) return disabled({ kind: "immediateMethod" });
  const latestDay = latestDayOf(data, methodType, today);
  if (!isDateInFuture(today, latestDay)) return disabled({ kind: "methodNotAllowed" });

  // Compares whole cents. An amount that can't be read counts as 0, so a missing maximum leaves
  // nothing to schedule and a missing minimum sets no lower bound.
  const cents = toCents(payment.amountDue) ?? 0;
  const most = toCents(eligibilityAmounts.maxAmountAllowed) ?? 0;
  const least = toCents(paymentRecommendationDetails.minimumTotalAmountByDueDate) ?? 0;
  // Comes before the upper bound, or 50.00 against a maximum of 0.00 would be called too high.
  if (most <= 0) return disabled({ kind: "nothingToSchedule" });
  if (cents > most) return disabled({ kind: "amountTooHigh", bound: centsToDecimal(most) });
  if (cents < least) return disabled({ kind: "amountTooLow", bound: centsToDecimal(least) });
  return { state: "enabled", dueDay, latestDay };
}
