import { type CalendarDay, Tempo, TimeInMs, toCents } from "@quarvel/core/utils/pure";
import { NOT_PAID, type PaymentActivity, statusWord } from "@quarvel/features/payments/model";

interface Searched {
  amount?: string;
  pointsAmount?: string;
  /** The later day on which it is charged; without one it was made at once. */
  day?: CalendarDay;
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
function firstDayOf({ day, sentAt }: Searched): CalendarDay {
  if (day) return day;
  const local = Tempo.localDay(sentAt);
  const honolulu = Tempo.serverDay(sentAt - BEHIND_UTC_MS);
  return honolulu && honolulu < local ? honolulu : local;
}

function proves(paymentStatus: string, { day }: Searched): boolean {
  const status = statusWord(paymentStatus);
  return !NOT_PAID.includes(status) && status !== "ERROR" && (status !== "SCHEDULED" || day !== undefined);
}

/** A payment whose state changes may stand there once for each. */
const countOf = (rows: readonly PaymentActivity[]) =>
  new Set(rows.map((row) => row.confirmationNumber || row)).size;

/**
 * Those of an account's payments that its history shows. It has a day for each and no time: one is shown once there is
 * a row for each of that amount.
 */
export function shownInHistory<Payment extends Searched>(
  sent: readonly Payment[],
  history: readonly PaymentActivity[],
  /** In UTC, as the history has it: an evening's payment may stand there under the next day. */
  today = Tempo.serverDay(Date.now()) ?? "",
): Payment[] {
  return sent.filter((payment) => {
    const [cents, first] = [centsOnCard(payment), firstDayOf(payment)];
    // What is still to come stands there, too, and says nothing of a payment that was made at once.
    const counts = (day: CalendarDay) => day >= first && (payment.day !== undefined || day <= today);
    const alike = sent.filter((other) => centsOnCard(other) === cents && counts(firstDayOf(other)));
    const rows = history.filter(
      ({ paymentAmount, paymentDate, paymentStatus }) =>
        toCents(paymentAmount) === cents &&
        counts(Tempo.serverDay(paymentDate) ?? "") &&
        proves(paymentStatus, payment),
    );
    // Where the phone's clock was ahead, not even its own day has come.
    return cents !== undefined && countOf(rows) >= Math.max(1, alike.length);
  });
}
