import { DAY_MS, dayOf, HOUR_MS } from "../../frame/clock";
import { defineAccountShare, defineShare, type World } from "../../frame/world";
import type { Account } from "../customers";
import { isOnItsWay, linesOf, payInstallment } from "../wireless/lines";
import { autopayChange, billWith, chargesOf } from "./charges";
import { DAYS_TO_PAY, instrumentOf, LAST_BILLING_DAY, seedLedger } from "./seed";
import type { Bill, Ledger, Payment, StoredMethod } from "./types";

const keptLedgerOf = defineAccountShare(seedLedger);

/** All the money of one account. Cards, histories and pages are views of it. */
export function ledgerOf(world: World, account: Account): Ledger {
  const ledger = keptLedgerOf(world, account);
  const today = dayOf(world);
  const next = () => nextBillDay(world, ledger, account);
  for (let day = next(); day && day <= today; day = next()) {
    settle(ledger, account, day);
    writeBill(world, ledger, account, day);
  }
  settle(ledger, account, today);
  // A bill that became late during a hold counts from its end on.
  if (ledger.pastDueCents > 0 && account.status === "active") account.status = "pastDue";
  return ledger;
}

const followed = defineShare(() => ({ hour: 0 }));

/**
 * What the days have brought since the last request is booked before anything else is read: a late bill changes how
 * its account stands, and a bill holds the prices of its day.
 */
export function followDays(world: World) {
  const hour = Math.floor(world.now() / HOUR_MS);
  if (followed(world).hour === hour) return;
  followed(world).hour = hour;
  for (const account of world.customer.accounts) ledgerOf(world, account);
}

function settle(ledger: Ledger, account: Account, today: string) {
  for (const payment of ledger.payments) {
    if (payment.status === "SCHEDULED" && payment.day <= today) post(ledger, account, payment);
  }
  meetDueDay(ledger, account, today);
}

/** The customer's day on which the service of an account begins that was ordered or activated here. */
export const firstDayOf = (world: World, { startsAt }: Account): string | undefined =>
  startsAt === undefined ? undefined : dayOf({ ...world, now: () => startsAt });

/** A month after the last one; the first, a month after the service began. */
function nextBillDay(world: World, { bills }: Ledger, account: Account): string | undefined {
  if (["new", "awaitsInstallation", "cancelled"].includes(account.status)) return undefined;
  const last = bills[0]?.day ?? firstDayOf(world, account);
  if (!last) return undefined;
  const day = new Date(last);
  const dayOfMonth = Math.min(day.getUTCDate(), LAST_BILLING_DAY);
  return new Date(Date.UTC(day.getUTCFullYear(), day.getUTCMonth() + 1, dayOfMonth))
    .toISOString()
    .slice(0, 10);
}

/** With the charges of its day, however late it is first looked at. */
function writeBill(world: World, ledger: Ledger, account: Account, day: string) {
  const then = { ...world, now: () => Date.parse(day) };
  const [before] = ledger.bills;
  const isOnHold = [account.hold, account.pastHold].some(
    (hold) => hold && hold.startsAt <= then.now() && then.now() < hold.endsAt,
  );
  const monthly = chargesOf(then, account).filter(({ group }) => !(isOnHold && group === "internet"));
  const charges = [...monthly, ...autopayChange(ledger, monthly), ...ledger.unbilled.splice(0)];
  const bill = billWith(charges, account, day, before);
  ledger.bills.unshift(before ? bill : { ...bill, since: firstDayOf(world, account) });
  ledger.balanceCents += bill.cents;
  if (ledger.pastDueCents === 0) ledger.dueDay = dueDayOf(bill);
  for (const line of linesOf(then, account)) if (!isOnItsWay(then, line)) payInstallment(line);
}

const dueDayOf = ({ day }: Bill) =>
  new Date(Date.parse(day) + DAYS_TO_PAY * DAY_MS).toISOString().slice(0, 10);

/** Autopay pays the newest bill on its due day. Without it the bill is late from the next day on. */
function meetDueDay(ledger: Ledger, account: Account, today: string) {
  const { bills, balanceCents, pastDueCents } = ledger;
  const cents = balanceCents - pastDueCents;
  const dueDay = pastDueCents > 0 && bills[0] ? dueDayOf(bills[0]) : ledger.dueDay;
  if (!dueDay || today < dueDay || cents <= 0) return;
  const method = isAutopayPaused(ledger) ? undefined : storedMethod(ledger, ledger.autopayMethodId);
  if (method) {
    const order = { day: dueDay, cents, paidWith: instrumentOf(method), isAutopay: true };
    post(ledger, account, add(ledger, account, order));
  } else if (dueDay < today && !scheduledPaymentOf(ledger)) {
    ledger.pastDueCents = balanceCents;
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
  // Autopay never pays what is late.
  if (payment.isAutopay || ledger.pastDueCents === 0) return;
  ledger.pastDueCents = Math.max(0, ledger.pastDueCents - payment.cents);
  if (ledger.pastDueCents > 0) return;

  if (ledger.bills[0] && ledger.balanceCents > 0) ledger.dueDay = dueDayOf(ledger.bills[0]);
  const wasLate = account.status === "pastDue" || (account.status === "suspended" && !account.hold);
  if (wasLate) account.status = "active";
}

export const scheduledPaymentOf = ({ payments }: Ledger): Payment | undefined =>
  payments.find(({ status }) => status === "SCHEDULED");

/** A payment that takes the place of the automatic one does so for the whole bill, also when it pays only a part. */
export const isAutopayPaused = ({ payments, bills }: Ledger): boolean =>
  payments.some(
    ({ pausesAutopay, day, status }) =>
      pausesAutopay && day > (bills[0]?.day ?? "") && (status === "SCHEDULED" || status === "POSTED"),
  );

/** Whether AutoPay pays the bill on its due day. It never pays what is late. */
export const isAutopaid = (ledger: Ledger): boolean =>
  ledger.autopayMethodId !== undefined && ledger.pastDueCents === 0 && !isAutopayPaused(ledger);

/** What AutoPay has paid of the newest bill. */
export const autopaymentOf = ({ payments, bills }: Ledger): Payment | undefined =>
  payments.find(({ isAutopay, day }) => isAutopay && day > (bills[0]?.day ?? ""));

/** What a scheduled payment leaves of the bill in cents: all of it, where AutoPay has paid by then. */
export function centsAfterScheduled(ledger: Ledger): number {
  const { balanceCents, pastDueCents, dueDay = "" } = ledger;
  const scheduled = scheduledPaymentOf(ledger);
  const comesInTime = scheduled && !(isAutopaid(ledger) && scheduled.day > dueDay);
  return Math.max(0, (pastDueCents || balanceCents) - (comesInTime ? scheduled.cents : 0));
}

/** Whether something late is left to pay that no scheduled payment covers. */
export const isLateOpen = (ledger: Ledger): boolean =>
  ledger.pastDueCents > 0 && centsAfterScheduled(ledger) > 0;

export const storedMethod = ({ methods }: Ledger, id: string | undefined): StoredMethod | undefined =>
  methods.find((method) => method.id === id);

export const isExpired = (world: World, method: StoredMethod): boolean =>
  method.kind === "card" && method.lastMonth < dayOf(world).slice(0, 7);
