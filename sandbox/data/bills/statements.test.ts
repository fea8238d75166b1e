/*
 * Checks the bills that the ledger writes as time passes, and what cards, alerts and pages say
 * about them. A test takes the world of a sample customer, moves the clock or books a payment, and
 * then reads the ledger or a card again. Bills come newest first, so the first in a list is the
 * latest.
 */
import { API_ROUTES } from "@quarvel/core/config/routes";
import type { ManageAutoPayAnswer } from "@quarvel/features/payments/model";
import { expect, it } from "vitest";
import { browserOf } from "../../frame/browsers";
import { DAY_MS, dayOf } from "../../frame/clock";
import { own } from "../../frame/guards";
import type { Call } from "../../frame/routes";
import { worldOf } from "../../frame/world";
import autopayRoutes from "../../routes/autopay";
import homeCard from "../cards/HOME_BILL_AND_PAYMENT_SUMMARY_CARD";
import { alertsOf } from "../home/alerts";
import { suspend } from "../internet/suspensionPages";
import { book, ledgerOf } from "../ledger/ledger";
import { welcomeMessagesOf } from "../overview/welcomeMessages";
import { changeService } from "../web/serviceForms";
import { breakdownOf } from "./statements";

const autopayPage = autopayRoutes[`GET ${API_ROUTES.PAYMENTS.manageAutoPayData}`]!;

/**
 * Gives one list of bills for each account, with every bill joined to its breakdown. English is
 * fixed because the breakdown needs a language for its names.
 */
const billsOf = (userId: string) => {
  const world = { ...worldOf(browserOf(undefined), userId)!, language: "en" as const };
  return world.customer.accounts.map((account) =>
    ledgerOf(world, account).bills.map((bill) => ({ ...bill, ...breakdownOf(world, bill) })),
  );
};

it.each(["jane", "cole", "wes", "studio"])(
  "the newest bills of %s are their lines and homes, and nothing else",
  (userId) => {
    // The pattern takes just the newest bill of each account. Empty sections are left out of a
    // breakdown, so finding none of these means that the bill has no such charges.
    for (const [newest] of billsOf(userId))
      expect(newest!.sections.filter(({ description }) => /Credits|One-time/.test(description))).toEqual([]);
  },
);

it("a bill that is higher than the one before has a charge to show for it, which is marked", () => {
  const [[newest, before] = []] = billsOf("jane");
  const marked = newest!.sections.flatMap(({ items }) => (items ?? []).filter(({ isNew }) => isNew));
  expect(marked).toMatchObject([{ description: "Jane: Call Blocker Plus", amount: "3.99" }]);
  // The one marked charge of $3.99 explains the whole rise of 399 cents.
  expect(newest!.cents - before!.cents).toBe(399);
});

it("a home that is suspended by choice costs a fee once, and nothing more until it is back", () => {
  const browser = browserOf(undefined);
  // A function, so that each use reads the world again after the suspension and the move of the
  // clock.
  const wes = () => ({ ...worldOf(browser, "wes")!, language: "en" as const });
  const account = () => wes().customer.accounts[0]!;
  const endsAt = wes().now() + 70 * DAY_MS;
  ledgerOf(wes(), account());
  suspend(wes(), account(), { startsAt: wes().now(), endsAt });
  browser.clockAheadMs += 90 * DAY_MS;
  // Newest first, so the names run backwards: a fee of $7.00, then nothing, then $50.00 once
  // service is back.
  const [back, second, first] = ledgerOf(wes(), account()).bills.map(({ cents }) => cents);
  expect([first, second, back]).toEqual([700, 0, 5_000]);
});

// The second start is 8 pm on January 12 in Chicago, six hours behind UTC, so the period begins on
// that day and not on the 13th. The first shows the end of a short month: a period from January 31
// ends on February 27.
it.each([
  { startsAt: "2027-01-31T18:00Z", period: "Jan 31 – Feb 27" },
  { startsAt: "2027-01-13T02:00Z", period: "Jan 12 – Feb 11" },
])("a first bill is for the time since service began, by the customer's days: $period", (each) => {
  // The world reads this object at each call of now, so adding to it later moves the time without
  // building a new world.
  const clock = { at: Date.parse(each.startsAt) };
  const reader = { language: "en" as const, headers: { "native-tz": "America/Chicago" } };
  const world = { ...worldOf(browserOf(undefined), "nell")!, ...reader, now: () => clock.at };
  changeService(world, { what: "activate", id: "5550100166" });
  clock.at += 32 * DAY_MS;
  const { bills } = ledgerOf(world, world.customer.accounts[0]!);
  // Dates hold a no-break space between month and day, which is made plain here to match the
  // expected text.
  const periods = bills.map((bill) => breakdownOf(world, bill).period?.replaceAll("\u00a0", " "));
  expect(periods).toEqual([each.period]);
});

it("calls past due what is late, and not the bill that came since", () => {
  const browser = browserOf(undefined);
  const world = worldOf(browser, "jane")!;
  const [lines, home] = world.customer.accounts;
  const call = (account = home) => ({ ...world, account, language: "en", headers: {} }) as Call;
  const saysOf = (account = home) => homeCard(call(account)).billAndPaymentStatus?.informationalStatus?.text;
  ledgerOf(world, own(home));
  browser.clockAheadMs += 31 * DAY_MS;
  // Two bills of $80.00 are open by now, but only the older is late, which is why the text below
  // names $80.00 and not $160.00.
  expect(ledgerOf(world, own(home)).balanceCents).toBe(16_000);
  // AutoPay pays the one that she has chosen.
  expect(homeCard(call(lines))).toMatchObject({
    accountNumber: home?.ban,
    isPastDue: true,
  });
  expect(saysOf()).toContain("<b>$80.00</b> was due on");
  const asksToPay = () => [
    welcomeMessagesOf(call()).some(({ name }) => name === "PAST_DUE"),
    (autopayPage(call()) as ManageAutoPayAnswer).contextualMessage !== undefined,
  ];
  expect(asksToPay()).toEqual([true, true]);
  const paidWith = { kind: "card", network: "VISA", lastFour: "4821" } as const;
  // Scheduling the late $80.00 is enough to end the notices, though the newer bill is still open.
  book(world, own(home), { day: dayOf(world, 2), cents: 8_000, paidWith });
  expect(saysOf()).not.toContain("past due");
  expect(asksToPay()).toEqual([false, false]);
  expect(alertsOf(call())).toContainEqual(
    expect.objectContaining({ subtitle: expect.stringContaining("We’ll charge $80.00") }),
  );
});

// What a payment leaves is told after it: $80.00 less $50.00 leaves $30.00 due, and $184.37 less
// $100.00 leaves $84.37 for AutoPay. A payment 25 days ahead takes nothing off what AutoPay pays.
it.each([
  { who: "home", days: 3, cents: 8_000, says: ["<b>$80.00</b>, scheduled for"] },
  {
    who: "home",
    days: 3,
    cents: 5_000,
    says: ["<b>$50.00</b>, scheduled for", "</a>: <b>$30.00</b>, due on"],
  },
  { who: "lines", days: 3, cents: 18_437, says: ["<b>$184.37</b>, scheduled for"] },
  {
    who: "lines",
    days: 3,
    cents: 10_000,
    says: ["<b>$100.00</b>, scheduled for", "<b>$84.37</b>, paid by AutoPay on"],
  },
  {
    who: "lines",
    days: 25,
    cents: 18_437,
    says: ["<b>$184.37</b>, scheduled for", "<b>$184.37</b>, paid by AutoPay on"],
  },
])("of $cents cents for the $who in $days days, home says $says", ({ who, days, cents, says }) => {
  const world = worldOf(browserOf(undefined), "jane")!;
  const [lines, home] = world.customer.accounts;
  // The card is asked for the account that was not paid, so the paid one shows up among its other
  // bills.
  const [paid, account] = who === "home" ? [home, lines] : [lines, home];
  const paidWith = { kind: "card", network: "VISA", lastFour: "4821" } as const;
  book(world, own(paid), { day: dayOf(world, days), cents, paidWith });
  const card = homeCard({ ...world, account, language: "en", headers: {} } as Call);
  // The first paragraph is dropped, and the rest must match in number as well as in wording.
  const said = card.billAndPaymentStatus?.informationalStatus?.text?.split("</p><p>").slice(1);
  expect(said).toEqual(says.map((words) => expect.stringContaining(words)));
});

it("bills as many installments of a phone as were paid", () => {
  const [bills = []] = billsOf("cole");
  const isBilled = ({ charges }: (typeof bills)[0]) =>
    charges.some(({ name }) => name.en === "Cole: Lumo 12 installment");
  // Age 0 is the newest bill, so the installment is on the four newest and on none before them.
  expect(bills.map(isBilled)).toEqual(bills.map((_, age) => age < 4));
});
