/*
 * Shows the latest bills as bars, along with the change between the last two. It relies on the
 * ledger listing bills newest first.
 */
import type { BillHistoryCardData } from "@quarvel/features/bills/model";
import type { Call } from "../../frame/routes";
import { billServiceOf } from "../bills/services";
import { changeOf } from "../bills/statements";
import { dayText, words } from "../bills/words";
import { ledgerOf } from "../ledger/ledger";

const BARS = 6;

export default function card(call: Call): BillHistoryCardData | undefined {
  const { bills } = ledgerOf(call, call.account);
  const [newest, before] = bills;
  if (!newest) return undefined;
  // Cutting before reversing keeps the newest: of eight bills the latest six remain, oldest first.
  // The slice is a copy, so the ledger keeps its order. 12345 cents become 123.45.
  return {
    service: billServiceOf(call, call.account),
    title: words[call.language].billHistory,
    ...changeOf(newest, before),
    bills: bills
      .slice(0, BARS)
      .reverse()
      .map(({ day, cents }) => ({
        billDate: dayText(day, call.language, { month: "short" }),
        billAmount: cents / 100,
      })),
    billHistoryConfig: { approvedSlids: [] },
  };
}
