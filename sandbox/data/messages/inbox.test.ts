/*
 * Checks that a payment brings one letter however often the inbox is read, and that a later bill
 * is placed above it.
 */
import { expect, it } from "vitest";
import { browserOf } from "../../frame/browsers";
import { DAY_MS, dayOf } from "../../frame/clock";
import { worldOf } from "../../frame/world";
import { book } from "../ledger/ledger";
import { inboxOf, statusOf } from "./inbox";

it("thanks for a payment, once, and tells of the next bill", () => {
  const world = worldOf(browserOf(undefined), "ravi")!;
  const unread = () => inboxOf(world).flatMap((each) => (statusOf(each) === "sent" ? each.letter : []));
  // This reading comes before the booking because it marks what the ledger already holds as told.
  expect(unread()).toEqual([]);
  const day = dayOf(world);
  const card = { kind: "card", network: "VISA", lastFour: "4821" } as const;
  // One payment, a part of it with the card's points.
  book(world, world.customer.accounts[0]!, { day, cents: 500, paidWith: { kind: "points" } });
  book(world, world.customer.accounts[0]!, { day, cents: 7_500, paidWith: card });
  expect([unread(), unread()]).toEqual([["payment"], ["payment"]]);
  // No month is longer than 31 days, so a monthly bill falls due in between.
  world.browser.clockAheadMs += 31 * DAY_MS;
  expect(unread()).toEqual(["bill", "payment"]);
});
