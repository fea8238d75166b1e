import type { SummaryCardData } from "@quarvel/features/bills/model";
import type { Call } from "../../frame/routes";
import { billServiceOf, impressionOf } from "../bills/services";
import { dayText, dollars, words } from "../bills/words";
import { ledgerOf, scheduledPaymentOf } from "../ledger/ledger";

function statusOf(call: Call): string {
  const text = words[call.language];
  const ledger = ledgerOf(call, call.account);
  const scheduled = scheduledPaymentOf(ledger);
  if (!ledger.dueDay) return text.firstBill;
  if (scheduled) return text.scheduled(dollars(scheduled.cents), dayText(scheduled.day, call.language));
  if (ledger.balanceCents <= 0) return ledger.balanceCents < 0 ? text.hasCredit : text.paid;

  const day = dayText(ledger.dueDay, call.language);
  if (ledger.pastDueCents > 0) {
    const isSuspended = call.account.status === "suspended";
    return `<span>${isSuspended ? text.suspended(day) : text.late(day)}</span>`;
  }
  return ledger.autopayMethodId ? text.autopayPays(day) : text.due(day);
}

export default function card(call: Call): SummaryCardData {
  const text = words[call.language];
  const { accountNumber, serviceName, isPastDue, paymentCTA, viewBillCTA } = billServiceOf(
    call,
    call.account,
  );
  const { balanceCents, dueDay } = ledgerOf(call, call.account);
  const isCredit = balanceCents < 0;
  return {
    accountNumber,
    serviceName,
    accountLine: `${text.account} ${accountNumber}`,
    amountText: dueDay && dollars(Math.abs(balanceCents)).slice(1),
    currency: "$",
    isPastDue,
    isCredit,
    amountMessage:
      (isPastDue && `<p><span>${text.pastDue}</span></p>`) || (isCredit ? `<p>${text.credit}</p>` : ""),
    billAndPaymentStatus: { informationalStatus: { text: `<p>${statusOf(call)}</p>` } },
    ctas: {
      ...(paymentCTA && { makeAPaymentCTA: paymentCTA }),
      ...(dueDay && viewBillCTA && { seeBillDetailsCTA: viewBillCTA }),
    },
    adb_reporting: impressionOf("MY PAYMENTS", "Bill summary"),
  };
}
