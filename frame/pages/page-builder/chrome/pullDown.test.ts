/*
 * Pins both limits as exclusive: 8 down is too little and 12 sideways too much, in either
 * direction.
 */
import { expect, it } from "vitest";
import { shouldActivateForPullDown } from "./pullDown";

it.each([
  { sideways: 11, down: 9, isPull: true },
  { sideways: 0, down: 8, isPull: false },
  { sideways: 12, down: 40, isPull: false },
  { sideways: -12, down: 40, isPull: false },
])("$down down and $sideways sideways is a pull: $isPull", ({ sideways, down, isPull }) => {
  expect(shouldActivateForPullDown(sideways, down)).toBe(isPull);
});
