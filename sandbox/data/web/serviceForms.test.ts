/*
 * Checks that changes made through changeService show up in the state that the app reads. stateOf
 * gives each test a customer's world, a change function bound to it and a one-line summary of
 * lines and accounts. The table covers changes that succeed at once; the tests after it cover
 * time, scheduled payments, suspensions, monthly prices and refusals.
 */
import { expect, it } from "vitest";
import { browserOf } from "../../frame/browsers";
import { DAY_MS, dayOf } from "../../frame/clock";
import { own } from "../../frame/guards";
import { worldOf } from "../../frame/world";
import { book, ledgerOf, scheduledPaymentOf } from "../ledger/ledger";
import type { Ledger } from "../ledger/types";
import { planAt } from "../shop/catalogue/internet";
import { allLinesOf, lineState, monthlyCents } from "../wireless/lines";
import { changeService } from "./serviceForms";

/**
 * Charges for the next bill are named only if they add up to something: a balance of 9112 with
 * 36800 unbilled reads "9112 and 36800 next", and without them just 9112.
 */
function owedTo({ balanceCents, unbilled }: Ledger) {
  const next = unbilled.reduce((sum, { cents }) => sum + cents, 0);
  return next ? `${balanceCents} and ${next} next` : balanceCents;
}

/**
 * Several tests change the same customer and count on the same starting point, such as the 9112
 * that dana owes. Each call must therefore give a world that earlier tests have not touched.
 */
const stateOf = (userId: string) => {
  const world = own(worldOf(browserOf(undefined), userId));
  return {
    world,
    change: (what: string, id: string, planId = "") => changeService(world, { what, id, planId }),
    // Lines come first, then accounts: an account with internet shows its plan, any other what it
    // owes. It reads the world at each call, so it can be compared before and after a change.
    shown: () =>
      [
        ...allLinesOf(world).map(
          (line) => `${lineState(world, line)} ${line.plan.id}${line.protection?.claim ? " claimed" : ""}`,
        ),
        ...world.customer.accounts.map((account) =>
          account.internet ? planAt(account.internet).id : `owes ${owedTo(ledgerOf(world, account))}`,
        ),
      ].join(", "),
  };
};

it.each([
  { userId: "nell", what: "activate", id: "5550100166", shows: "active unlimited-premium, owes 0" },
  {
    userId: "dana",
    what: "suspend",
    id: "5550100127",
    shows: "suspendedByChoice unlimited-starter, owes 9112",
  },
  {
    userId: "dana",
    what: "wirelessPlan",
    id: "5550100127",
    planId: "unlimited-extra",
    shows: "active unlimited-extra, owes 9112",
  },
  {
    userId: "dana",
    what: "installments",
    id: "5550100127",
    shows: "active unlimited-starter, owes 9112 and 36800 next",
  },
  {
    userId: "dana",
    what: "payment",
    id: "004419930",
    shows: "active unlimited-starter, owes 0",
  },
  { userId: "ravi", what: "internetPlan", id: "318845902", planId: "fiber-500", shows: "fiber-500" },
  { userId: "luis", what: "refill", id: "5550100119", shows: "active prepaid-15, owes 0" },
  {
    userId: "dana",
    what: "claim",
    id: "5550100127",
    shows: "active unlimited-starter claimed, owes 9112 and 9900 next",
  },
])("a customer can $what on the site, and the app shows it", ({ userId, what, id, planId, shows }) => {
  const { change, shown } = stateOf(userId);
  change(what, id, planId);
  expect(shown()).toBe(shows);
});

it("activates a replacement only once it has come", () => {
  const { world, change } = stateOf("jane");
  // A function and not a value, because the claim has to be read again after each attempt.
  const claim = () => own(allLinesOf(world)[0]).protection?.claim;
  const activate = () => change("replacement", "5550100142");
  expect(activate).toThrow("403");
  expect(claim()).toBeDefined();
  // Moves the browser's clock a day ahead, which is enough for the replacement to count as
  // delivered.
  world.browser.clockAheadMs += DAY_MS;
  activate();
  expect(claim()).toBeUndefined();
});

it("cancels a scheduled payment: what it was to pay is late again", () => {
  const { world, change } = stateOf("dana");
  const account = own(world.customer.accounts[0]);
  const paidWith = { kind: "points" } as const;
  // Schedules the whole balance of 9112 five days ahead, so that canceling has to bring back the
  // full amount as past due.
  book(world, account, { day: dayOf(world, 5), cents: 9112, paidWith });
  change("scheduledPayment", account.ban);
  expect(scheduledPaymentOf(ledgerOf(world, account))).toBeUndefined();
  expect(() => change("scheduledPayment", account.ban)).toThrow("403");
  expect(ledgerOf(world, account)).toMatchObject({ balanceCents: 9112, pastDueCents: 9112 });
});

it("ends a suspension of home internet that is still ahead", () => {
  const { world, change } = stateOf("wes");
  change("suspension", "541210086");
  // The status is taken from a world asked for again with the same browser, not from the one that
  // was changed.
  const { accounts } = own(worldOf(world.browser, "wes")).customer;
  expect(accounts.find(({ ban }) => ban === "541210086")?.status).toBe("active");
});

it("protects a phone, and charges for it each month", () => {
  const { world, change } = stateOf("dana");
  const monthly = () => monthlyCents(own(allLinesOf(world)[0]));
  const before = monthly();
  change("protection", "5550100127", "none");
  // The phone starts with a protection of 1400 a month, so "none" takes off exactly that. The
  // dearer one costs 1800, which is 400 more than before.
  expect(monthly()).toBe(before - 1400);
  change("protection", "5550100127", "device-protection-plus");
  expect(monthly()).toBe(before + 400);
  // Must be refused before the form's make runs, since make treats an id it cannot find like
  // "none".
  expect(() => change("protection", "5550100127", "for-nothing")).toThrow("403");
});

it("changes nothing that its page does not offer", () => {
  const { change, shown } = stateOf("dana");
  const before = shown();
  // The three attempts name a line that dana's page does not list, a plan that is not on sale for
  // her line, and "constructor", which plain objects inherit and which must not pass for a form.
  // The last check shows that none of them left a trace.
  expect(() => change("suspend", "5550100142")).toThrow("403");
  expect(() => change("wirelessPlan", "5550100127", "prepaid-15")).toThrow("403");
  expect(() => change("constructor", "5550100127")).toThrow();
  expect(shown()).toBe(before);
});
