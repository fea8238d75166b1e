/*
 * Checks the two date rules, for pause labels and for recent devices, against a fixed moment that
 * is passed in as `now`. The results therefore do not depend on the day the tests run.
 */
import { expect, it } from "vitest";
import { formatPauseUntilLabel } from "./pauseUntilLabel";
import { filterRecentDevices } from "./recentDevices";

/**
 * Takes months from 1, while `Date` counts them from 0. It builds local time, which is what both
 * rules read.
 */
const at = (month: number, day: number, hour: number, minute = 0) =>
  new Date(2027, month - 1, day, hour, minute).getTime();
/**
 * The last day of a month, so that "tomorrow" has to cross into April.
 */
const now = at(3, 31, 20);

// At 0:30 the hour is written as 12, not 0. The value 9e15 lies beyond the 8.64e15 milliseconds a
// `Date` can hold, so it matches no day.
it.each([
  { ends: "tonight", end: at(3, 31, 21, 5), label: "Until 9:05 PM" },
  { ends: "just after midnight, in the next month", end: at(4, 1, 0, 30), label: "Until 12:30 AM tomorrow" },
  { ends: "in two days", end: at(4, 2, 12), label: "Paused" },
  { ends: "never", end: undefined, label: "Paused" },
  { ends: "at no real time", end: 9e15, label: "Paused" },
])("a pause that ends $ends reads $label", ({ end, label }) => {
  expect(formatPauseUntilLabel(end, "Paused", "Until [X]", "Until [X] tomorrow", now)).toBe(label);
});

// Thirty days before March 31, 20:00 is March 1, 20:00. A device seen at that very minute is
// dropped, and one seen a minute later stays.
it("keeps the devices of the last 30 days, and those whose time nobody knows", () => {
  const kept = [
    { lastConnectedTime: at(3, 1, 20, 1) },
    { lastConnectedTime: -1 },
    { lastConnectedTime: 0 },
    {},
  ];
  expect(filterRecentDevices([{ lastConnectedTime: at(3, 1, 20) }, ...kept], now)).toEqual(kept);
});
