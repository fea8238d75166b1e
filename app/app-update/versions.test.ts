/*
 * Checks the comparison of version numbers, including unequal lengths and no wanted version.
 */
import { expect, it } from "vitest";
import { isOlderVersion } from "./versions";

// In the first row 9 - 10 is negative, so the first part already decides.
it.each([
  { installed: "9.9.9", wanted: "10.2", isOlder: true },
  { installed: "10.2", wanted: "9.9.9", isOlder: false },
  { installed: "1.0", wanted: "1.0.0", isOlder: false },
  { installed: "1.0", wanted: "1.0.1", isOlder: true },
  { installed: "1.0", wanted: undefined, isOlder: false },
])("$installed is older than $wanted: $isOlder", ({ installed, wanted, isOlder }) => {
  expect(isOlderVersion(installed, wanted)).toBe(isOlder);
});
