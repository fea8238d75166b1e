/*
 * Checks the pure calculations behind the rolling number and the timer, with no rendering.
 */
import { expect, it } from "vitest";
import { generateCountdownSequences } from "./generateCountdownSequences";
import { remainingTime } from "./remainingTime";

// `String` joins a column with commas, so "1," is a 1 followed by a blank. From 3 up to 12 there
// is nothing to count, and the first digit stays.
it.each([
  { start: 12, end: 9, columns: ["1,", "2,1,0,9"] },
  { start: 105, end: 98, columns: ["1,", "0,9", "5,4,3,2,1,0,9,8"] },
  { start: 7, end: 7, columns: ["7"] },
  { start: 3, end: 12, columns: ["3"] },
])("from $start to $end the columns show $columns", ({ start, end, columns }) => {
  expect(generateCountdownSequences(start, end).map(String)).toEqual(columns);
});

it.each([
  { leftMs: 93_784_000, showSeconds: true, units: "1 days 2 hours 3 minutes 4 seconds" },
  { leftMs: 59_001, showSeconds: false, units: "0 days 0 hours 1 minutes" },
  { leftMs: -5000, showSeconds: true, units: "0 days 0 hours 0 minutes 0 seconds" },
])("$leftMs ms are $units", ({ leftMs, showSeconds, units }) => {
  const told = remainingTime(leftMs, showSeconds).map(([unit, count]) => `${count} ${unit}`);
  expect(told.join(" ")).toBe(units);
});
