/*
 * Turns a service into the status line and icon under its amount, and into the note on a scheduled
 * payment. `billStatus` picks the source: the server's text for an unlinked combined bill, the due
 * date where autopay has no status, and otherwise one of two autopay readers. The instant reader
 * words only the states that differ and passes the rest on to the plain autopay reader or to the
 * due date. Today's date, the labels and the flags come in from the caller through the setting.
 */
import { type CalendarDay, Tempo } from "@quarvel/core/utils/pure";
import type { BillService } from "@quarvel/features/bills/model";
import {
  autopayMethodLabel,
  type BillLabels,
  bareAmount,
  billedCents,
  fill,
  isAmountUnknown,
  isCombinedUnlinked,
} from "@quarvel/features/bills/wording";
import { dueDayOf, formatDay } from "@quarvel/features/payments/dates";
import { AutoPayStatus, owedCents, ServiceIcons, scheduledPaymentOf } from "@quarvel/features/payments/model";

export interface BillStatus {
  /** May hold markup. */
  statusMessage: string;
  icon?: ServiceIcons;
  isIconDisabled?: boolean;
}

export interface StatusSetting {
  labels: BillLabels;
  /**
   * Compared with `===` and `<`, which follows the calendar because days are written as in
   * "2027-03-09".
   */
  today: CalendarDay;
  /** Autopay that starts at once, with the offer to pay now. */
  isInstantAutopayOn: boolean;
  isRedesignOn: boolean;
  /**
   * Used for days that are coming up or paid by autopay. A missed due date and a scheduled payment
   * show the year whatever is set here.
   */
  dayFormat: "MMM DD" | "MMM D";
}

/** The one line under the amount: what autopay will do, else when the bill is due. */
export function billStatus(service: BillService, setting: StatusSetting): BillStatus {
  const { paymentMessage, autoPayDetails } = service;
  // An empty server text does not count: the service then gets its ordinary status instead of a
  // blank line.
  if (isCombinedUnlinked(service) && paymentMessage?.text) return { statusMessage: paymentMessage.text };
  if (!autoPayDetails?.autoPayStatus) return dueStatus(service, setting);
  return setting.isInstantAutopayOn
    ? instantAutopayStatus(service, setting)
    : autopayStatus(service, setting);
}

/**
 * Speaks for a service without a due date. A positive amount in either place counts as owing, and
 * an amount that cannot be read counts as 0. With 84.50 owed the customer is told to come back for
 * the due date, with 0.00 in both places for the next bill.
 */
function statusWithoutDay(service: BillService, labels: BillLabels): BillStatus {
  const owes = billedCents(service) > 0 || (owedCents(service.amount) ?? 0) > 0;
  if (!owes) return { statusMessage: labels.checkBackLaterStatusMessage, icon: ServiceIcons.INFO };
  return service.isPastDue
    ? { statusMessage: labels.pastDueLabel, icon: ServiceIcons.WARNING }
    : { statusMessage: labels.checkBackToSeeDueDate, icon: ServiceIcons.INFO };
}

function dueStatus(service: BillService, { labels, today, dayFormat }: StatusSetting): BillStatus {
  const dueDay = dueDayOf(service);
  if (!dueDay) return statusWithoutDay(service, labels);
  // Has to come before the days are compared, or a bill of 0.00 would be called due or late. An
  // amount such as "N/A" gets an empty message, since nobody can tell whether a payment is due.
  if (billedCents(service) <= 0)
    return isAmountUnknown(service)
      ? { statusMessage: "" }
      : { statusMessage: labels.noPaymentDueStatusMessage, icon: ServiceIcons.OK };
  if (today === dueDay)
    return {
      statusMessage: labels.billDueTodayStatusMessage,
      icon: ServiceIcons.EXCLAMATION_TRIANGLE_ORANGE,
    };
  // For a bill due on 2027-03-10, the 9th gives "due on Mar 10" and the 11th gives "was due on Mar
  // 10, 2027".
  return today < dueDay
    ? {
        statusMessage: fill(labels.paymentDueStatusMessage, { date: formatDay(dueDay, dayFormat) }),
        icon: ServiceIcons.INFO,
      }
    : {
        statusMessage: fill(labels.billPastDueStatusMessage, { date: formatDay(dueDay, "MMM DD, YYYY") }),
        icon: ServiceIcons.WARNING,
      };
}

function autopayStatus(service: BillService, { labels, isRedesignOn, dayFormat }: StatusSetting): BillStatus {
  // Without a payment date the date is an empty string, and the messages are still built around
  // it.
  const day = Tempo.serverDay(service.autoPayDetails?.paymentDate);
  const date = day ? formatDay(day, dayFormat) : "";
  const icon = ServiceIcons.AUTO_PAY;
  const scheduled = { statusMessage: fill(labels.autopayScheduledStatusMessage, { X: date }), icon };

  switch (service.autoPayDetails?.autoPayStatus) {
    case AutoPayStatus.Applied_NoActionRequired:
      return { statusMessage: fill(labels.autopayAppliedStatusMessage, { X: date }), icon };
    case AutoPayStatus.Scheduled_NoActionRequired:
      return scheduled;
    case AutoPayStatus.Scheduled_UpdatePending: {
      // Before the redesign a pending update reads like any scheduled payment and does not name
      // the payment method.
      if (!isRedesignOn) return scheduled;
      const paymentMethod = autopayMethodLabel(labels, service.accountBalanceSummaryDetails?.autopayResponse);
      // Without a label for the payment method the message stays empty, while the icon is still
      // returned.
      return {
        statusMessage:
          paymentMethod && fill(labels.autopayCardStatusContextualMessage, { "Mmm DD": date, paymentMethod }),
        icon,
      };
    }
    case AutoPayStatus.NotScheduled_NoActionRequired_Inprogress:
    case AutoPayStatus.NotScheduled_NoActionRequired_NoBalanceDue:
      return { statusMessage: labels.noPaymentDueStatusMessage, icon: ServiceIcons.OK };
    case AutoPayStatus.NotScheduled_NotReady_NoBalanceDue:
    case AutoPayStatus.NotScheduled_NotReady_BalanceDue:
    case AutoPayStatus.NotAvailable:
      return { statusMessage: labels.autopayNotReady, icon, isIconDisabled: true };
    // Paused and failed autopay end up here when instant autopay is off, and get neither text nor
    // icon.
    default:
      return { statusMessage: "" };
  }
}

/** Where autopay will not pay, it says what the customer has to do. */
function instantAutopayStatus(service: BillService, setting: StatusSetting): BillStatus {
  const { labels, today, dayFormat } = setting;
  const dueDay = dueDayOf(service);
  switch (service.autoPayDetails?.autoPayStatus) {
    case AutoPayStatus.Paused_BalanceDue:
      return { statusMessage: labels.autopayNotReady, icon: ServiceIcons.AUTO_PAY };
    case AutoPayStatus.Failed_BalanceDue:
    case AutoPayStatus.Failed_VerifyPaymentMethod_NoBalanceDue:
      return { statusMessage: labels.autopayFailedStatusMessage, icon: ServiceIcons.WARNING };
    case AutoPayStatus.NotScheduled_NotReady_BalanceDue:
      // The offer to pay by the due day makes sense only before that day. On the day itself,
      // later, or without a date, the due status speaks instead: due on March 10 and seen on March
      // 11, the bill is reported as past due.
      if (!dueDay || today >= dueDay) return dueStatus(service, setting);
      return {
        statusMessage: fill(labels.autopayPayNowStatusMessage, { date: formatDay(dueDay, dayFormat) }),
        icon: ServiceIcons.AUTO_PAY,
      };
    case AutoPayStatus.NotAvailable:
      return dueStatus(service, setting);
    default:
      return autopayStatus(service, setting);
  }
}

/** What a scheduled payment's box says, and whether the payment comes after the due date. */
export function scheduledPaymentNote(service: BillService, labels: BillLabels) {
  const { amount, scheduledPaymentDate } = scheduledPaymentOf(service) ?? {};
  const day = Tempo.serverDay(scheduledPaymentDate);
  // The note needs both an amount and a day; if one is missing there is no note at all.
  if (!amount || !day) return undefined;
  const values = {
    X: (amount.currency ?? "$") + bareAmount(amount.amountDue),
    Y: formatDay(day, "MMM DD, YYYY"),
  };
  // Without a due date the payment day is compared with itself, so it is not late. Paying on the
  // due day is in time as well: March 10 against March 10 gives false, March 11 gives true.
  return { html: fill(labels.paymentScheduledDescription, values), isLate: day > (dueDayOf(service) ?? day) };
}
