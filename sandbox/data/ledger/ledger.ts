import { dayOf } from "../../frame/clock";
import { defineAccountShare, type World } from "../../frame/world";
import type { Account } from "../customers";
import { instrumentOf, seedLedger } from "./seed";
import type { Ledger, Payment, StoredMethod } from "./types";

const keptLedgerOf = defineAccountShare(seedLedger);

/** All the money of one account. Cards, histories and pages are views of it. */
export function ledgerOf(world: World, account: Account): Ledger {
  const ledger = keptLedgerOf(world, account);
  const today = dayOf(world);
  for (const payment of ledger.payments) {
    if (payment.status === "SCHEDULED" && payment.day <= today) post(ledger, account, payment);
  }
  meetDueDay(ledger, account, today);
  return ledger;
}

/** Autopay pays the bill on its due day. Without it the bill is late from the next day on. */
function meetDueDay(ledger: Ledger, account: Account, today: string) {
  const { dueDay, balanceCents: cents, pastDueCents } = ledger;
  if (!dueDay || today < dueDay || cents <= 0 || pastDueCents > 0 || scheduledPaymentOf(ledger)) return;
  const method = storedMethod(ledger, ledger.autopayMethodId);
  if (method) {
    const order = { day: dueDay, cents, paidWith: instrumentOf(method), isAutopay: true };
    post(ledger, account, add(ledger, account, order));
  } else if (dueDay < today) {
    ledger.pastDueCents = cents;
  }
}

type Order = Omit<Payment, "confirmationNumber" | "status">;

/** Books whatever it is given, the same payment twice too: a double charge has to show. */
export function book(world: World, account: Account, order: Order): Payment {
  const ledger = ledgerOf(world, account);
  const payment = add(ledger, account, order);
  if (payment.day <= dayOf(world)) post(ledger, account, payment);
  return payment;
}

function add(ledger: Ledger, account: Account, order: Order): Payment {
  const confirmationNumber = `Q${account.ban.slice(-4)}${String(ledger.payments.length + 1).padStart(6, "0")}`;
  const payment: Payment = { ...order, confirmationNumber, status: "SCHEDULED" };
  ledger.payments.unshift(payment);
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
