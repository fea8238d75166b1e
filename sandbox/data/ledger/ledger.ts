import { dayOf } from "../../frame/clock";
import { defineAccountShare, type World } from "../../frame/world";
import type { Account } from "../customers";
import { seedLedger } from "./seed";
import type { Ledger, Payment, StoredMethod } from "./types";

const keptLedgerOf = defineAccountShare(seedLedger);

/** All the money of one account. Cards, histories and pages are views of it. */
export function ledgerOf(world: World, account: Account): Ledger {
  const ledger = keptLedgerOf(world, account);
  for (const payment of ledger.payments) {
    if (payment.status === "SCHEDULED" && payment.day <= dayOf(world)) post(ledger, account, payment);
  }
  return ledger;
}

/** Books whatever it is given, the same payment twice too: a double charge has to show. */
export function book(
  world: World,
  account: Account,
  order: Omit<Payment, "confirmationNumber" | "status">,
): Payment {
  const ledger = ledgerOf(world, account);
  const confirmationNumber = `Q${account.ban.slice(-4)}${String(ledger.payments.length + 1).padStart(6, "0")}`;
  const payment: Payment = { ...order, confirmationNumber, status: "SCHEDULED" };
  ledger.payments.unshift(payment);
  if (payment.day <= dayOf(world)) post(ledger, account, payment);
  return payment;
}

function post(ledger: Ledger, account: Account, payment: Payment) {
  payment.status = "POSTED";
  ledger.balanceCents -= payment.cents;
  ledger.pastDueCents = Math.max(0, ledger.pastDueCents - payment.cents);

  const wasLate = account.status === "pastDue" || (account.status === "suspended" && !account.hold);
  if (wasLate && ledger.pastDueCents === 0) account.status = "active";
}

export const scheduledPaymentOf = ({ payments }: Ledger): Payment | undefined =>
  payments.find(({ status }) => status === "SCHEDULED");

export const storedMethod = ({ methods }: Ledger, id: string | undefined): StoredMethod | undefined =>
  methods.find((method) => method.id === id);

export const isExpired = (world: World, method: StoredMethod): boolean =>
  method.kind === "card" && method.lastMonth < dayOf(world).slice(0, 7);
