/*
 * Builds the bill summary with its amount, buttons and a sentence on where the bill stands.
 * statusOf picks that sentence by going through the ledger's cases in order, and restOf adds what
 * a scheduled payment leaves open. card puts the result into a paragraph.
 */
import type { SummaryCardData } from "@quarvel/features/bills/model";
import type { Call } from "../../frame/routes";
import { billServiceOf, impressionOf } from "../bills/services";
import { dayText, dollars, words } from "../bills/words";
import {
  autopaymentOf,
  centsAfterScheduled,
  isAutopaid,
  isAutopayPaused,
  ledgerOf,
  scheduledPaymentOf,
} from "../ledger/ledger";
import type { Ledger } from "../ledger/types";

function statusOf(call: Call): string {
  const text = words[call.language];
  const ledger = ledgerOf(call, call.account);
  const scheduled = scheduledPaymentOf(ledger);
  // This comes first because the later sentences about an unpaid bill need a due day.
  if (!ledger.dueDay) return text.firstBill;
  if (scheduled) {
    const words = text.scheduled(dollars(scheduled.cents), dayText(scheduled.day, call.language));
    // card supplies the outer paragraph tags, so the separator closes one paragraph and opens the
    // next. An empty rest adds nothing.
    return [words, ...restOf(call, ledger)].join("</p><p>");
  }
  if (ledger.balanceCents < 0) return text.hasCredit;
  if (ledger.balanceCents === 0) {
    const autopayment = autopaymentOf(ledger);
    return autopayment ? text.autopayPaid(dayText(autopayment.day, call.language)) : text.paid;
  }

  const day = dayText(ledger.dueDay, call.language);
  // Lateness goes before AutoPay, so a stored method doesn't hide it. The sentence names the
  // past-due cents, not the whole balance.
  if (ledger.pastDueCents > 0) {
    const words = call.account.status === "suspended" ? text.suspended : text.late;
    return `<span>${words(dollars(ledger.pastDueCents), day)}</span>`;
  }
  if (!ledger.autopayMethodId) return text.due(day);
  return isAutopayPaused(ledger) ? text.autopayPaused(day) : text.autopayPays(day);
}

/** What a scheduled payment leaves of the bill, and who pays that. */
function restOf(call: Call, ledger: Ledger): string[] {
  const text = words[call.language];
  // statusOf has returned already when there is no due day, so the fallback only satisfies the
  // type.
  const day = dayText(ledger.dueDay ?? "", call.language);
  const restCents = centsAfterScheduled(ledger);
  if (restCents === 0) return [];
  const rest = dollars(restCents);
  if (ledger.pastDueCents > 0) return [text.restIsLate(rest)];
  // With $80 due and $50 left after the scheduled payment, the text speaks of the rest. If the
  // whole $80 is still left, the plain AutoPay sentence fits.
  if (isAutopaid(ledger))
    return [restCents < ledger.balanceCents ? text.autopayPaysRest(rest, day) : text.autopayPays(day)];
  return [isAutopayPaused(ledger) ? text.autopayLeaves(rest, day) : text.restIsDue(rest, day)];
}

export default function card(call: Call): SummaryCardData {
  const service = billServiceOf(call, call.account);
  const { accountNumber, serviceName, amount, isPastDue, scheduledPayment, paymentCTA, viewBillCTA } =
    service;
  const { dueDay } = ledgerOf(call, call.account);
  // Before the first bill there is no due day, so the amount and the link to bill details are left
  // out, while the payment button depends on the service alone.
  return {
    accountNumber,
    serviceName,
    amount: dueDay ? amount : undefined,
    isPastDue,
    scheduledPayment,
    billAndPaymentStatus: { informationalStatus: { text: `<p>${statusOf(call)}</p>` } },
    ctas: {
      ...(paymentCTA && { makeAPaymentCTA: paymentCTA }),
      ...(dueDay && viewBillCTA && { seeBillDetailsCTA: viewBillCTA }),
    },
    adb_reporting: impressionOf("MY PAYMENTS", "Bill summary"),
  };
}
