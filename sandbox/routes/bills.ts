import { API_ROUTES } from "@quarvel/core/config/routes";
import type { BillHistoryAnswer } from "@quarvel/features/bills/model";
import { pdfOf } from "../data/bills/pdf";
import { breakdownOf, entriesOf } from "../data/bills/statements";
import { dollars, words } from "../data/bills/words";
import type { Account } from "../data/customers";
import { ledgerOf } from "../data/ledger/ledger";
import { ownAccount } from "../frame/guards";
import { type Call, defineRoutes, refuse } from "../frame/routes";

const { billHistory, billHistoryFeed, billBreakdown, billPdf } = API_ROUTES.PAYMENTS;

const billOf = (call: Call, account: Account, id: string | undefined) =>
  ledgerOf(call, account).bills.find(({ statementId }) => statementId === id) ?? refuse(404);

function statementAsPdf(call: Call) {
  const account = ownAccount(call.customer, call.body.account);
  const bill = billOf(call, account, call.body.stmtIDStr || ledgerOf(call, account).bills[0]?.statementId);
  const { period, sections } = breakdownOf(call, account, bill);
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

export default defineRoutes({
  [`GET ${billHistory}`]: (call): BillHistoryAnswer => {
    const { bills } = ledgerOf(call, call.account);
    const [newest] = bills;
    return {
      billHistoryData: entriesOf(bills),
      billHistoryVarianceData: newest && breakdownOf(call, call.account, newest),
    };
  },
  [`GET ${billHistoryFeed}`]: ({ language }) => ({ labels: { pageTitle: words[language].billHistory } }),
  [`GET ${billBreakdown}`]: (call) =>
    breakdownOf(call, call.account, billOf(call, call.account, call.query.statementId)),
  [`POST ${billPdf}`]: statementAsPdf,
});
