import { dayOf } from "../../frame/clock";
import { ownAccount } from "../../frame/guards";
import { lackOfRights } from "../../frame/rights";
import type { Call } from "../../frame/routes";
import { distinctName } from "../accountNames";
import { statementAsPdf } from "../bills/statementPdf";
import type { Account } from "../customers";
import { book, isAutopayPaused, ledgerOf } from "../ledger/ledger";
import { paymentLimitsOf } from "../ledger/paymentPage";
import { declineFor, declineOf, instrumentOfSelection } from "../ledger/testCards";
import type { Bill, Payment } from "../ledger/types";
import { bookVisit, claimSlot } from "../support/slots";
import { comingVisitsOf, type Visit } from "../support/visits";
import { accountsMeant } from "./accountsMeant";

/** Nothing else pays it: neither AutoPay nor a payment that waits for its day. */
function waitsForCustomer(call: Call, account: Account): boolean {
  const ledger = ledgerOf(call, account);
  const hasAutopay = ledger.autopayMethodId !== undefined && !isAutopayPaused(ledger);
  return !hasAutopay && paymentLimitsOf(call, account).toPayCents > 0;
}

function isLate(call: Call, account: Account): boolean {
  const { pastDueCents } = ledgerOf(call, account);
  return pastDueCents > 0 && paymentLimitsOf(call, account).toPayCents > 0;
}

/**
 * The account that a talk about money means: of those that the text names, one that is late, or else the first that only
 * the customer pays.
 */
export function billedAccountOf(call: Call, text = ""): Account {
  const meant = accountsMeant(call, text);
  const owing = meant.filter((account) => ledgerOf(call, account).balanceCents > 0);
  return (
    owing.find((account) => isLate(call, account)) ??
    owing.find((account) => waitsForCustomer(call, account)) ??
    owing[0] ??
    (meant.includes(call.account) ? call.account : (meant[0] ?? call.account))
  );
}

export const nameOfAccount = ({ customer, language }: Call, account: Account): string =>
  distinctName(customer.accounts, account, language);

/** What a download link names a bill by. */
export const billIdOf = ({ ban }: Account, { statementId }: Bill) => `${ban}_${statementId}`;

export function pdfOfBillId(call: Call, billId = "") {
  const [ban = "", ...statement] = billId.split("_");
  return statementAsPdf(call, ownAccount(call.customer, ban), statement.join("_"));
}

export type Means =
  { cardNumber: string } | { bankAccountNumber: string } | { storedMethodId: string } | { applePay: true };

type Selection = Parameters<typeof declineOf>[2];

/** Only the number decides how a payment ends. */
function selectionOf(means: Means): Selection {
  if ("applePay" in means) return { applepay: {} };
  if ("storedMethodId" in means) return { profile: { paymentMethodId: means.storedMethodId } } as Selection;
  if ("cardNumber" in means) return { creditOrDebitCard: means } as Selection;
  return { bankAccount: { ...means, accountType: "Checking" } } as Selection;
}

/** Pays today, or tells in the customer's language why not. */
export function payFromDialog(
  call: Call,
  account: Account,
  dollars: string | number,
  means: Means,
): { payment: Payment; refusal?: undefined } | { payment?: undefined; refusal: string } {
  const cents = Math.round(Number(dollars) * 100);
  const { leastCents, mostCents } = paymentLimitsOf(call, account);
  const selection = selectionOf(means);
  const isPayable = cents >= leastCents && cents <= mostCents;
  const decline =
    lackOfRights(call) ??
    (isPayable ? declineOf(call, account, selection) : declineFor(call, "processingError"));
  if (decline) return { refusal: `${decline.errorTitle}. ${decline.errorMessage}` };
  const paidWith = instrumentOfSelection(call, account, selection);
  return { payment: book(call, account, { day: dayOf(call), cents, paidWith }) };
}

export const nextVisitOf = (call: Call): Visit | undefined =>
  comingVisitsOf(call).find(({ kind }) => kind !== "buriedWire");

/** Moves the next visit to one of `freeSlotsOf`. Nothing where the slot is gone or there is no visit. */
export function moveVisit(call: Call, slotId: string): Visit | undefined {
  const visit = nextVisitOf(call);
  const slot = visit && claimSlot(call, slotId);
  return slot && bookVisit(call, visit.ban, slot);
}
