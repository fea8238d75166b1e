import { expect, it } from "vitest";
import { percentOf, usageColor } from "./usage";

it.each([
  [0.7499, "GREEN"],
  [0.75, "ORANGE"],
  [0.95, "ORANGE"],
  [0.9501, "RED"],
])("a bar at %d is %s", (fraction, color) => expect(usageColor(fraction)).toBe(color));

it.each([
  [5, 0, 0],
  [1, 8, 13],
  [14.5, 100, 15],
  [15, 10, 150],
])("%d of %d is %d per cent", (value, capacity, percent) => expect(percentOf(value, capacity)).toBe(percent));
