import { NativeUrl } from "@quarvel/core/types";
import type { SummaryCardData } from "@quarvel/features/bills/model";
import type { Call } from "../../frame/routes";
import { nameWithAddress } from "../accountNames";
import { dayText, dollars, words } from "../bills/words";
import { isAutopayPaused, ledgerOf } from "../ledger/ledger";
import accountCard from "./ACCOUNT_LANDER_BILL_AND_PAYMENT_SUMMARY_CARD";

/** The other accounts' bills that are still to be paid, a line each. Those that wait for the customer lead there. */
function otherBillsOf(call: Call): string[] {
  const { customer, account, language } = call;
  const text = words[language];
  return customer.accounts.flatMap((other) => {
    const ledger = ledgerOf(call, other);
    const { balanceCents, pastDueCents, dueDay } = ledger;
    if (other === account || !dueDay || balanceCents <= 0) return [];
    // A bill that came since the late one is not late itself.
    const [name, amount] = [nameWithAddress(other, language), dollars(pastDueCents || balanceCents)];
    const link = `<a href="${NativeUrl.PAYMENT}?ban=${other.ban}">${name}</a>`;
    const day = dayText(dueDay, language);
    if (pastDueCents > 0) return text.otherLateBill(link, amount);
    const isPaid = ledger.autopayMethodId && !isAutopayPaused(ledger);
    return isPaid ? text.otherBillByAutopay(name, amount, day) : text.otherBill(link, amount, day);
  });
}

/** Home has room for one account's card, and names what is open beside it. */
export default function card(call: Call): SummaryCardData {
  const data = accountCard(call);
  const status = data.billAndPaymentStatus?.informationalStatus?.text ?? "";
  const others = otherBillsOf(call).map((bill) => `<p>${bill}</p>`);
  return {
    ...data,
    billAndPaymentStatus: { informationalStatus: { text: [status, ...others].join("") } },
  };
}
