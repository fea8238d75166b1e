import { expect, it } from "vitest";
import { browserOf } from "../../frame/browsers";
import { DAY_MS, dayOf } from "../../frame/clock";
import { worldOf } from "../../frame/world";
import { billingServiceOf } from "./billingService";
import { book, ledgerOf } from "./ledger";

function primaryAccountOf(userId: string) {
  const world = worldOf(browserOf(undefined), userId)!;
  const account = world.customer.accounts[0]!;
  const pay = (cents: number, inDays = 0, more = {}) =>
    book(world, account, { cents, day: dayOf(world, inDays), paidWith: { kind: "points" }, ...more });
  return { world, account, pay, owed: () => billingServiceOf(world, account, "en").amount?.amountDue };
}

it("ends a suspension only when all that is past due is paid", () => {
  const { world, account, pay, owed } = primaryAccountOf("omar");
  pay(ledgerOf(world, account).pastDueCents - 1);
  expect([account.status, owed()]).toEqual(["suspended", "0.01"]);
  pay(1);
  expect([account.status, owed()]).toEqual(["active", "0.00"]);
});

it("takes a scheduled payment off the balance on its day, once", () => {
  const { world, pay, owed } = primaryAccountOf("jane");
  pay(10_000, 3);
  expect(owed()).toBe("184.37");
  world.browser.clockAheadMs += 4 * DAY_MS;
  expect([owed(), owed()]).toEqual(["84.37", "84.37"]);
});

it("leaves to the customer what a payment in the place of the automatic one does not cover", () => {
  const { world, account, pay, owed } = primaryAccountOf("jane");
  pay(10_000, 3, { pausesAutopay: true });
  world.browser.clockAheadMs += 13 * DAY_MS;
  expect([owed(), ledgerOf(world, account).pastDueCents]).toEqual(["84.37", 8_437]);
});

it.each([
  {
    bill: "with autopay is paid on its due day",
    userId: "jane",
    daysLater: 12,
    owes: "0.00",
    isPastDue: false,
  },
  {
    bill: "without it still waits on that day",
    userId: "ravi",
    daysLater: 12,
    owes: "80.00",
    isPastDue: false,
  },
  { bill: "without it is late the day after", userId: "ravi", daysLater: 13, owes: "80.00", isPastDue: true },
])("a bill $bill", ({ userId, daysLater, owes, isPastDue }) => {
  const { world, account, owed } = primaryAccountOf(userId);
  ledgerOf(world, account);
  world.browser.clockAheadMs += daysLater * DAY_MS;
  expect([owed(), ledgerOf(world, account).pastDueCents > 0]).toEqual([owes, isPastDue]);
});
