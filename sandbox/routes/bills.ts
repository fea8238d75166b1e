/*
 * Answers the bill history, the breakdown of one bill and its PDF. History and breakdown belong to
 * the call's account, while the PDF request names its account itself.
 */
import { API_ROUTES } from "@quarvel/core/config/routes";
import type { BillHistoryAnswer } from "@quarvel/features/bills/model";
import { billOf, statementAsPdf } from "../data/bills/statementPdf";
import { breakdownOf, entriesOf } from "../data/bills/statements";
import { words } from "../data/bills/words";
import { ledgerOf } from "../data/ledger/ledger";
import { ownAccount } from "../frame/guards";
import { defineRoutes } from "../frame/routes";

const { billHistory, billHistoryFeed, billBreakdown, billPdf } = API_ROUTES.PAYMENTS;

export default defineRoutes({
  [`GET ${billHistory}`]: (call): BillHistoryAnswer => {
    const { bills } = ledgerOf(call, call.account);
    // The first bill is taken as the newest, so the order of the ledger's list matters. Without
    // bills there is no variance data.
    const [newest] = bills;
    return {
      billHistoryData: entriesOf(bills),
      billHistoryVarianceData: newest && breakdownOf(call, newest),
    };
  },
  [`GET ${billHistoryFeed}`]: ({ language }) => ({ labels: { pageTitle: words[language].billHistory } }),
  [`GET ${billBreakdown}`]: (call) => breakdownOf(call, billOf(call, call.account, call.query.statementId)),
  // The account comes from the body here, so it goes through ownAccount before the statement is
  // made.
  [`POST ${billPdf}`]: (call) =>
    statementAsPdf(call, ownAccount(call.customer, call.body.account), call.body.stmtIDStr),
});
