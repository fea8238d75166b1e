/*
 * Wraps the three payment requests behind the bill history. Each passes a route name and its
 * parameters to getFromPayments and hands back the answer untouched, errors included.
 */
import type { BillBreakdownData, BillHistoryAnswer, ServerLabels } from "@quarvel/features/bills/model";
import { getFromPayments } from "@quarvel/features/payments/service";

export const retrieveBillCycleHistory = (accountNumber: string) =>
  getFromPayments<BillHistoryAnswer>("billHistory", { accountNumber });

export const fetchBillHistoryFeed = () => getFromPayments<{ labels?: ServerLabels }>("billHistoryFeed", {});

export const getBillBreakDown = (accountNumber: string, statementId: string) =>
  getFromPayments<BillBreakdownData>("billBreakdown", { accountNumber, statementId });
