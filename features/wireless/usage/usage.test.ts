/*
 * Pins the limits of the bar's colours, the rounding of percentages and the conversion between
 * units.
 */
import { expect, it } from "vitest";
import { inUnitOf, percentOf, usageColor } from "./usage";

it.each([
  [0.7499, "GREEN"],
  [0.75, "ORANGE"],
  [0.95, "ORANGE"],
  [0.9501, "RED"],
])("a bar at %d is %s", (fraction, color) => expect(usageColor(fraction)).toBe(color));

// 1 of 8 is 12.5 and rounds up to 13; a capacity of 0 gives 0; and usage beyond the capacity is
// not capped at 100.
it.each([
  [5, 0, 0],
  [1, 8, 13],
  [14.5, 100, 15],
  [15, 10, 150],
])("%d of %d is %d per cent", (value, capacity, percent) => expect(percentOf(value, capacity)).toBe(percent));

// 1 gb of 2048 MB is 50 per cent only if a gigabyte counts as 1024 MB. Unknown or missing units
// leave the value unconverted.
it.each([
  ["850 MB of 12 GB", 850, "MB", 12, "GB", 7],
  ["1 gb of 2048 MB", 1, "gb", 2048, "MB", 50],
  ["850 megabytes of 12 Gigabytes", 850, "megabytes", 12, "Gigabytes", 7],
  ["3 of 4, in units that nobody knows", 3, "msgs", 4, "GB", 75],
  ["3 of 4 without units", 3, undefined, 4, "GB", 75],
])("%s", (_, value, units, capacity, capacityUnits, percent) =>
  expect(percentOf(inUnitOf(capacityUnits, value, units), capacity)).toBe(percent),
);
