import { NativeUrl } from "@quarvel/core/types";
import type { SummaryCardData } from "@quarvel/features/bills/model";
import type { Call } from "../../frame/routes";
import { nameWithAddress } from "../accountNames";
import { dayText, dollars, words } from "../bills/words";
import type { Account } from "../customers";
import { centsAfterScheduled, isAutopaid, isLateOpen, ledgerOf, scheduledPaymentOf } from "../ledger/ledger";
import accountCard from "./ACCOUNT_LANDER_BILL_AND_PAYMENT_SUMMARY_CARD";

/** The other accounts' bills that are still to be paid, a line each. Those that wait for the customer lead there. */
function otherBillsOf(call: Call): string[] {
  const { customer, account, language } = call;
  const text = words[language];
  return customer.accounts.flatMap((other) => {
    const ledger = ledgerOf(call, other);
    const { balanceCents, pastDueCents, dueDay } = ledger;
    if (other === account || !dueDay || balanceCents <= 0) return [];
    const name = nameWithAddress(other, language);
    const scheduled = scheduledPaymentOf(ledger);
    const lines = scheduled
      ? [text.otherScheduled(name, dollars(scheduled.cents), dayText(scheduled.day, language))]
      : [];
    // A bill that came since the late one is not late itself.
    const restCents = centsAfterScheduled(ledger);
    if (restCents === 0) return lines;
    const [amount, day] = [dollars(restCents), dayText(dueDay, language)];
    const link = `<a href="${NativeUrl.PAYMENT}?ban=${other.ban}">${name}</a>`;
    if (pastDueCents > 0) return [...lines, text.otherLateBill(link, amount)];
    return [
      ...lines,
      isAutopaid(ledger) ? text.otherBillByAutopay(name, amount, day) : text.otherBill(link, amount, day),
    ];
  });
}

/** The caller's, unless it asks for nothing while another one is late. */
function shownAccountOf(call: Call): Account {
  const chosen = ledgerOf(call, call.account);
  const waitsForCustomer = chosen.balanceCents > 0 && !isAutopaid(chosen);
  return (
    (!waitsForCustomer && call.customer.accounts.find((other) => isLateOpen(ledgerOf(call, other)))) ||
    call.account
  );
}

/** Home has room for one account's card, and names what is open beside it. */
export default function card(caller: Call): SummaryCardData {
  const call = { ...caller, account: shownAccountOf(caller) };
  const data = accountCard(call);
  const status = data.billAndPaymentStatus?.informationalStatus?.text ?? "";
  const others = otherBillsOf(call).map((bill) => `<p>${bill}</p>`);
  return {
    ...data,
    billAndPaymentStatus: { informationalStatus: { text: [status, ...others].join("") } },
  };
}
