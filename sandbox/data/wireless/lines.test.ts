/*
 * Checks the lines of the demo customers through the same functions that the pages use: their
 * monthly cost, their state, a shared data pack and the turn of a billing cycle. Time is moved by
 * hand, either through the browser's clockAheadMs or by a world with its own now.
 */
import { expect, it } from "vitest";
import { browserOf } from "../../frame/browsers";
import { DAY_MS } from "../../frame/clock";
import { own } from "../../frame/guards";
import { worldOf } from "../../frame/world";
import { customers } from "../customers";
import { addPack, dataPacks } from "../layouts/dataPacks";
import { ledgerOf } from "../ledger/ledger";
import { allLinesOf, lineOf, lineState, monthlyCents } from "./lines";
import { cycleOf, cycleUsage, usageOn } from "./usage";

const newWorld = (userId: string) => own(worldOf(browserOf(undefined), userId));

it("prices every demo line in whole cents, a paid-off device at nothing", () => {
  const costsOf = (userId: string) => allLinesOf(newWorld(userId)).map(monthlyCents);
  // The remainder of a whole number is 0, which the filter drops, so only broken amounts would
  // remain in the list.
  expect(customers.flatMap(({ userId }) => costsOf(userId)).filter((cents) => cents % 1)).toEqual([]);
  expect(costsOf("jane")).toEqual([12_221, 4412, 1804]);
});

// A seeded line has no startsAt, so nell's state comes from an account that is "new", and omar's
// from a suspended account without a hold.
it.each([
  { userId: "dana", ctn: "5550100127", state: "active" },
  { userId: "nell", ctn: "5550100166", state: "notActivated" },
  { userId: "omar", ctn: "5550100155", state: "suspendedUnpaid" },
  { userId: "studio", ctn: "5550100184", state: "suspendedByChoice" },
])("has $userId's line $state", ({ userId, ctn, state }) => {
  const world = newWorld(userId);
  expect(lineState(world, lineOf(world, ctn))).toBe(state);
});

it("adds a data pack to the plan that the lines share, until the cycle ends, and to the next bill", () => {
  const world = newWorld("studio");
  const account = own(world.customer.accounts[0]);
  const shown = () => [lineOf(world, "5550100181").plan.dataGb, ledgerOf(world, account).bills[0]?.cents];
  expect(shown()).toEqual([60, 29_057]);
  // Added twice, the pack still counts once: 60 GB become 65, not 70.
  for (const _press of ["first", "again"]) addPack(world, account, own(dataPacks[0]));
  expect(shown()).toEqual([65, 29_057]);
  // A jump of 31 days passes the cycle's end: the extra 5 GB are gone, and the bill is 1000 cents
  // higher.
  world.browser.clockAheadMs += 31 * DAY_MS;
  expect(shown()).toEqual([60, 30_057]);
});

it("begins a new cycle, with new usage, the day after the last one ends", () => {
  let day = "2031-01-07";
  // now reads the variable day at each call, so assigning a new day moves this world's clock.
  const world = { ...newWorld("jane"), now: () => Date.parse(`${day}T12:00`) };
  const [account, line] = [own(world.customer.accounts[0]), lineOf(world, "5550100142")];
  expect(cycleOf(world, account)).toEqual({ firstDay: "2030-12-28", lastDay: "2031-01-27", daysLeft: 20 });

  day = "2031-01-28";
  expect(cycleOf(world, account)).toEqual({ firstDay: "2031-01-28", lastDay: "2031-02-27", daysLeft: 30 });
  // On a cycle's first day, its usage is that one day's.
  expect(cycleUsage(world, line)).toEqual(usageOn(line, day));
});
