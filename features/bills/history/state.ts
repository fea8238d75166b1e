/*
 * Loads bill histories and breakdowns and keeps them in the store. The page reads both through the
 * two hooks; handleBillDetailsNavigation first calls loadBillHistory, which asks the same endpoint
 * under the same account, so the page can open on the kept answer. The service calls answer with
 * an error and a value, and a missing value becomes a status string.
 */
import { createQueryApi } from "@quarvel/core/network";
import { askAnew, registerQueryService } from "@quarvel/core/store";
import { getErrorStatus, Tempo } from "@quarvel/core/utils/pure";
import type { BillBreakdownData, BillEntry, ServerLabels } from "@quarvel/features/bills/model";
import { PaymentRefusal } from "@quarvel/features/payments/service";
import { fakeBaseQuery } from "@reduxjs/toolkit/query";
import { fetchBillHistoryFeed, getBillBreakDown, retrieveBillCycleHistory } from "./billHistoryService";

const MOST_BILLS = 16;

export interface BillHistory {
  /** Newest first. */
  bills: BillEntry[];
  newestBreakdown?: BillBreakdownData;
  labels?: ServerLabels;
}

/** A refusal names its status inside an answer that reads as a success. */
const statusOf = (error: unknown): string =>
  String(
    (error instanceof PaymentRefusal ? (error.error as { status?: number }).status : getErrorStatus(error)) ??
      "0",
  );

/** As they came where a date can't be read. */
function newestFirst(bills: BillEntry[]): BillEntry[] {
  // map makes a new array, so the sort leaves the server's answer in its own order. A single
  // unreadable date keeps the whole list unsorted, as NaN can't be compared.
  const dated = bills.map((bill) => ({ bill, time: Tempo.timeOf(bill.billDate) }));
  if (dated.some(({ time }) => Number.isNaN(time))) return bills;
  return dated.sort((one, other) => other.time - one.time).map(({ bill }) => bill);
}

// Every answer is kept under its account and statement, so none can show for another.
const billHistoryApi = createQueryApi({
  reducerPath: "billHistoryApi",
  baseQuery: fakeBaseQuery<string>(),
  endpoints: (build) => ({
    history: build.query<BillHistory, string>({
      async queryFn(accountNumber) {
        const [[error, history], [, feed]] = await Promise.all([
          retrieveBillCycleHistory(accountNumber),
          fetchBillHistoryFeed(),
        ]);
        // A missing list is a failure, while an empty one passes and leads to the page's empty
        // notice. The feed's error is passed over, since the page has its own wording where labels
        // are missing.
        if (!history?.billHistoryData) return { error: statusOf(error) };
        // Cut after sorting, so that of twenty dated bills the four oldest go.
        const bills = newestFirst(history.billHistoryData).slice(0, MOST_BILLS);
        return { data: { bills, newestBreakdown: history.billHistoryVarianceData, labels: feed?.labels } };
      },
    }),
    breakdown: build.query<BillBreakdownData, { accountNumber: string; statementId: string }>({
      async queryFn({ accountNumber, statementId }) {
        const [error, breakdown] = await getBillBreakDown(accountNumber, statementId);
        // Without sections there is nothing to list, so the answer counts as failed even if no
        // error came with it.
        return breakdown?.sections ? { data: breakdown } : { error: statusOf(error) };
      },
    }),
  }),
});

registerQueryService(billHistoryApi);

export const { useHistoryQuery, useBreakdownQuery } = billHistoryApi;

/** Loads an account's bills anew, and answers whether they came. */
export async function loadBillHistory(accountNumber: string): Promise<boolean> {
  const [error] = await askAnew(billHistoryApi.endpoints.history, accountNumber);
  return !error;
}
