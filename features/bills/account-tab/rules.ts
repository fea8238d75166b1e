/*
 * Decides what the bill pages say about a service: the urgent message, the color of its amount and
 * the main button. Each function works only from its arguments, and the current day or time is one
 * of them where it matters, with now as the default. The order of the checks is the order of
 * priority, so moving one changes the outcome for services that meet several.
 */
import { type CalendarDay, Tempo, toCents } from "@quarvel/core/utils/pure";
import type { BillService, PriorityLabels } from "@quarvel/features/bills/model";
import { billedCents, fill, isAutoPayAccount } from "@quarvel/features/bills/wording";
import { dueDayOf } from "@quarvel/features/payments/dates";
import { AutoPayStatus, isCredit, VovovavazPrimaryCta } from "@quarvel/features/payments/model";

/**
 * An amount without a value in cents counts as zero, and neither zero nor a negative amount is
 * owed.
 */
const owes = (decimal: string | undefined) => (toCents(decimal) ?? 0) > 0;

/** The one thing that the home page says of a bill. The first rule that fits decides, even where its text is missing. */
export function getPriorityMessage(
  labels: PriorityLabels | undefined,
  service: BillService,
  today: CalendarDay = Tempo.today(),
): string | undefined {
  const { isPastDue, autoPayDetails, accountBalanceSummaryDetails: balance } = service;
  if (isPastDue || owes(balance?.amountPastDue)) return labels?.billingIsPastDuePriorityMessage;

  // With nothing billed, or no due day, there are no days left to count and the due-date rule is
  // skipped.
  const dueDay = billedCents(service) > 0 && dueDayOf(service);
  const daysLeft = dueDay ? Tempo.daysBetween(today, dueDay) : undefined;
  // A bill due on the 14th gives 1 on the 13th and so takes the "tomorrow" label. On the 11th it
  // gives 3 and falls through to the AutoPay checks, as does a day already gone by.
  if (daysLeft === 0 || daysLeft === 1) {
    const DUE_PLACEHOLDER = daysLeft === 0 ? labels?.billDueTodayLabel : labels?.billDueTomorrowLabel;
    return (
      labels?.billingIsDuePriorityMessage && fill(labels.billingIsDuePriorityMessage, { DUE_PLACEHOLDER })
    );
  }
  // An expired payment method outranks a failed payment, so a service with both gets only the
  // first message.
  if (autoPayDetails?.expired) return labels?.paymentMethodExpiredPriorityMessage;
  return autoPayDetails?.autoPayStatus === AutoPayStatus.Failed_BalanceDue
    ? labels?.paymentFailedPriorityMessage
    : undefined;
}

/** An amount turns red once its due date is over in UTC. */
export function priceColor(service: BillService, now = new Date()): "GREEN" | "RED" | "HIGH_EMPHASIS" {
  if (isCredit(service)) return "GREEN";
  const dueDay = dueDayOf(service);
  // Both days are texts with the year first, so comparing them as text compares them by date. A
  // bill due on 2030-05-13 isn't over on that day, but is from 2030-05-14 in UTC. A missing due
  // day counts as over.
  const isOver = !dueDay || dueDay < now.toISOString().slice(0, 10);
  return service.isPastDue && isOver ? "RED" : "HIGH_EMPHASIS";
}

/** What the details page's main button does. */
export function primaryCta(service: BillService): VovovavazPrimaryCta {
  // Without AutoPay the button is for paying, even when nothing is due.
  if (!isAutoPayAccount(service)) return VovovavazPrimaryCta.MAKE_PAYMENT_CTA;
  const { autoPayStatus, abouttoexpire } = service.autoPayDetails ?? {};
  // With AutoPay, nothing due and nothing about to expire leads to the billing overview. Nothing
  // due but a method about to expire leads to managing AutoPay. An open amount leads to payment,
  // unless AutoPay failed or the method is about to expire.
  const isOpen = owes(service.amount?.amountDue) && !isCredit(service);
  if (!isOpen && !abouttoexpire) return VovovavazPrimaryCta.SEE_BILLING_OVERVIEW_CTA;
  const needsCare = autoPayStatus === AutoPayStatus.Failed_BalanceDue || abouttoexpire;
  return needsCare ? VovovavazPrimaryCta.MANAGE_AUTOPAY_CTA : VovovavazPrimaryCta.MAKE_PAYMENT_CTA;
}
