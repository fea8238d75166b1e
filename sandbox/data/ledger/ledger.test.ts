/*
 * Checks how the ledger moves money as days pass: payments post, bills fall due or become late,
 * suspensions end and AutoPay changes the price. Each test takes an account of a sample customer,
 * books payments or moves the browser's clock ahead, and then reads the ledger again. That read
 * does the work, since the ledger catches up with the clock when it is asked for.
 */
import { API_ROUTES } from "@quarvel/core/config/routes";
import { expect, it } from "vitest";
import { browserOf } from "../../frame/browsers";
import { DAY_MS, dayOf } from "../../frame/clock";
import { own } from "../../frame/guards";
import type { Call } from "../../frame/routes";
import { worldOf } from "../../frame/world";
import autopayRoutes from "../../routes/autopay";
import { billingServiceOf } from "./billingService";
import { book, ledgerOf } from "./ledger";
import { paymentLimitsOf } from "./paymentPage";

function primaryAccountOf(userId: string) {
  const world = worldOf(browserOf(undefined), userId)!;
  const account = world.customer.accounts[0]!;
  // With inDays at 0 the payment posts at once. A later day leaves it SCHEDULED until the ledger
  // is read on or after that day.
  const pay = (cents: number, inDays = 0, more = {}) =>
    book(world, account, { cents, day: dayOf(world, inDays), paidWith: { kind: "points" }, ...more });
  // Reads through the billing service, so each call also brings the ledger up to date.
  return { world, account, pay, owed: () => billingServiceOf(world, account, "en").amount?.amountDue };
}

it("ends a suspension only when all that is past due is paid", () => {
  const { world, account, pay, owed } = primaryAccountOf("omar");
  // One cent stays past due, and post returns before it touches the status.
  pay(ledgerOf(world, account).pastDueCents - 1);
  expect([account.status, owed()]).toEqual(["suspended", "0.01"]);
  pay(1);
  expect([account.status, owed()]).toEqual(["active", "0.00"]);
});

it("takes a scheduled payment off the balance on its day, once", () => {
  const { world, pay, owed } = primaryAccountOf("jane");
  pay(10_000, 3);
  expect(owed()).toBe("184.37");
  // One day past the payment's day. The second read must not subtract again: the first marked the
  // payment POSTED, and 184.37 less 100.00 stays 84.37.
  world.browser.clockAheadMs += 4 * DAY_MS;
  expect([owed(), owed()]).toEqual(["84.37", "84.37"]);
});

it("takes the few cents that a scheduled payment leaves", () => {
  const { world, account, pay } = primaryAccountOf("jane");
  pay(18_400, 3);
  // 18_437 owed less 18_400 scheduled leaves 37, which also lowers the usual least payment of 100.
  // The limits use the call as a world and nothing more, so the cast is enough.
  expect(paymentLimitsOf(world as Call, account)).toMatchObject({ toPayCents: 37, leastCents: 37 });
});

it("leaves to the customer what a payment in the place of the automatic one does not cover", () => {
  const { world, account, pay, owed } = primaryAccountOf("jane");
  pay(10_000, 3, { pausesAutopay: true });
  // The bill falls due on day 12, so this is the day after. The posted payment still pauses
  // AutoPay, and the remaining 8_437 becomes late instead of being collected.
  world.browser.clockAheadMs += 13 * DAY_MS;
  expect([owed(), ledgerOf(world, account).pastDueCents]).toEqual(["84.37", 8_437]);
});

it.each([
  {
    bill: "with autopay is paid on its due day",
    userId: "jane",
    daysLater: 12,
    owes: "0.00",
    status: "active",
  },
  {
    bill: "without it still waits on that day",
    userId: "ravi",
    daysLater: 12,
    owes: "80.00",
    status: "active",
  },
  {
    bill: "without it is late the day after",
    userId: "ravi",
    daysLater: 13,
    owes: "80.00",
    status: "pastDue",
  },
])("a bill $bill", ({ userId, daysLater, owes, status }) => {
  const { world, account, owed } = primaryAccountOf(userId);
  // The first read comes before the clock moves, so that daysLater counts from a ledger that
  // already exists.
  ledgerOf(world, account);
  world.browser.clockAheadMs += daysLater * DAY_MS;
  // owed() has to come first: it reads the ledger, and that read is what sets the status to
  // pastDue.
  expect([owed(), account.status]).toEqual([owes, status]);
});

it("keeps a late bill's due day when the next is written, which is late in its turn", () => {
  const { world, account, pay } = primaryAccountOf("dana");
  const ledger = () => ledgerOf(world, account);
  const { dueDay, pastDueCents: cents } = { ...ledger() };
  world.browser.clockAheadMs += 10 * DAY_MS;
  // The new bill doubles the balance but is not late yet, so pastDueCents stays at one bill.
  expect(ledger()).toMatchObject({ dueDay, pastDueCents: cents, balanceCents: 2 * cents });
  world.browser.clockAheadMs += 20 * DAY_MS;
  // Now the second bill's own due day has passed and the whole balance is late, while dueDay still
  // names the oldest open bill.
  expect(ledger()).toMatchObject({ dueDay, pastDueCents: 2 * cents });
  pay(2 * cents);
  expect([account.status, ledger().pastDueCents]).toEqual(["active", 0]);
});

it("names the newest bill's due day once the late one is paid", () => {
  const { world, account, pay } = primaryAccountOf("dana");
  const { pastDueCents: cents } = { ...ledgerOf(world, account) };
  world.browser.clockAheadMs += 10 * DAY_MS;
  pay(cents);
  // Paying the late part moves dueDay on to the newest bill. The default "" sorts before any day,
  // so a missing due day fails the comparison.
  const { balanceCents, dueDay = "" } = ledgerOf(world, account);
  expect([balanceCents, dueDay > dayOf(world)]).toEqual([cents, true]);
});

it.each([
  { userId: "jane", of: "a fiber home", index: 1, saves: 1_000 },
  { userId: "ines", of: "a Velora home", index: 1, saves: 1_000 },
  { userId: "jane", of: "three lines", index: 0, saves: 3_000 },
])("AutoPay saves $userId on $of what its page says, with a card too, and no more once it is off", (row) => {
  const world = worldOf(browserOf(undefined), row.userId)!;
  const account = own(world.customer.accounts[row.index]);
  // Sets AutoPay on or off and moves on 31 days, which is enough to reach the next billing day in
  // any month. Reading the ledger then writes the bill, newest first.
  const nextBill = (isAutopay: boolean) => {
    const ledger = ledgerOf(world, account);
    ledger.autopayMethodId = isAutopay ? ledger.methods.find(({ kind }) => kind === "card")?.id : undefined;
    world.browser.clockAheadMs += 31 * DAY_MS;
    return own(ledgerOf(world, account).bills[0]).cents;
  };
  const call = { ...world, account, language: "en" } as unknown as Call;
  const answer = autopayRoutes[`POST ${API_ROUTES.PAYMENTS.autopayDiscount}`]!(call);
  expect(answer).toMatchObject({ discount: { title: `Save $${row.saves / 100} a month with AutoPay` } });
  // What a bill holds once is over by the second one.
  nextBill(true);
  // The left side runs first, so a bill without AutoPay is followed by one with it. The difference
  // is the saving whichever way the account was priced: the ledger adds a row just when the
  // setting differs from the agreed price.
  expect(nextBill(false) - nextBill(true)).toBe(row.saves);
});
