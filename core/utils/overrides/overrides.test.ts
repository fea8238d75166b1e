/*
 * Checks both override stores by the booleans their methods return and the lists they then hold.
 */
import { beforeEach, expect, it } from "vitest";
import { banOverrides, ctnOverrides } from ".";

// Both stores keep their values in module variables, which would carry over into the next test.
beforeEach(() => {
  banOverrides.clear();
  ctnOverrides.clear();
});

it("adds a tester's accounts behind the customer's own, each once", () => {
  expect([" 2 ", "2", "  ", "1"].map(banOverrides.addBan)).toEqual([true, false, false, true]);
  // The customer's "1" comes first and absorbs the tester's "1"; the empty entry is dropped.
  expect(banOverrides.getEffectiveBans(["1", "", "1"])).toEqual(["1", "2"]);
  expect([" 2", "2", ""].map(banOverrides.removeBan)).toEqual([true, false, false]);
  expect(banOverrides.getSummary()).toEqual({ add: ["1"], remove: [] });
});

it("holds one line at a time", () => {
  expect(["5550100", " 5550100", "", "5550199"].map(ctnOverrides.addCtn)).toEqual([true, false, false, true]);
  // "5550199" has replaced this line, so there is nothing to remove.
  expect(ctnOverrides.removeCtn("5550100")).toBe(false);
  expect(ctnOverrides.getCtns()).toEqual(["5550199"]);
  expect(ctnOverrides.removeCtn("5550199 ")).toBe(true);
  expect(ctnOverrides.getPrimaryCtn()).toBeUndefined();
});
