import { type CalendarDay, Tempo, TimeInMs, toCents } from "@quarvel/core/utils/pure";
import { NOT_PAID, type PaymentActivity } from "@quarvel/features/payments/model";

interface Searched {
  amount?: string;
  pointsAmount?: string;
  sentAt: number;
}

/** The history has a row for what the card pays, and another one for the points. */
function centsOnCard({ amount, pointsAmount }: Searched): number | undefined {
  const cents = toCents(amount);
  return cents && (cents - (toCents(pointsAmount) ?? 0) || cents);
}

const BEHIND_UTC_MS = 10 * TimeInMs.HOUR;

/**
 * The earliest day under which the carrier may have booked it: the phone's, or Honolulu's, as abroad the phone can be
 * a day ahead. The day before would be too early at home: yesterday's payment of the same amount isn't this one.
 */
function firstDayOf({ sentAt }: Searched): CalendarDay {
  const local = Tempo.localDay(sentAt);
  const honolulu = Tempo.serverDay(sentAt - BEHIND_UTC_MS);
  return honolulu && honolulu < local ? honolulu : local;
}

/**
 * Those of an account's payments that its history shows. It has a day for each and no time: one is shown once there is
 * a row for each of that amount.
 */
export function shownInHistory<Payment extends Searched>(
  sent: readonly Payment[],
  history: readonly PaymentActivity[],
): Payment[] {
  return sent.filter((payment) => {
    const [cents, day] = [centsOnCard(payment), firstDayOf(payment)];
    const alike = sent.filter((other) => centsOnCard(other) === cents && firstDayOf(other) >= day);
    const rows = history.filter(
      ({ paymentAmount, paymentDate, paymentStatus }) =>
        toCents(paymentAmount) === cents &&
        (Tempo.serverDay(paymentDate) ?? "") >= day &&
        !NOT_PAID.includes(paymentStatus),
    );
    return cents !== undefined && rows.length >= alike.length;
  });
}
