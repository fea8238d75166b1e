/*
 * Finds a bill by its id and lays it out as a PDF, returned as base64 text. Each section of the
 * breakdown becomes a bold row, its items and an empty row, and the total closes the page.
 */
import { type Call, refuse } from "../../frame/routes";
import type { Account } from "../customers";
import { ledgerOf } from "../ledger/ledger";
import { pdfOf } from "./pdf";
import { breakdownOf } from "./statements";
import { dollars, words } from "./words";

export const billOf = (call: Call, account: Account, id: string | undefined) =>
  ledgerOf(call, account).bills.find(({ statementId }) => statementId === id) ?? refuse(404);

/** Without an id it is the newest. */
export function statementAsPdf(call: Call, account: Account, statementId?: string) {
  // An empty id counts as none, hence the "or" instead of a null check. With no bills the id stays
  // undefined, nothing matches and the lookup refuses with 404.
  const bill = billOf(call, account, statementId || ledgerOf(call, account).bills[0]?.statementId);
  const { period, sections } = breakdownOf(call, bill);
  const money = (decimal: string) => dollars(Number(decimal) * 100);
  const file = pdfOf([
    { left: "Quarvel", isBold: true },
    { left: `${words[call.language].account} ${account.ban}, ${period}` },
    { left: "" },
    ...sections.flatMap(({ description, amount, items }) => [
      { left: description, right: money(amount), isBold: true },
      ...(items ?? []).map((item) => ({ left: item.description, right: money(item.amount) })),
      { left: "" },
    ]),
    { left: "Total", right: dollars(bill.cents), isBold: true },
  ]);
  return { pdfData: file.toString("base64"), ContentType: "application/PDF" };
}
