/*
 * Checks when a promotion's count reaches its limit: each row counts its showings first and then
 * asks whether the promotion is used up.
 */
import { expect, it } from "vitest";
import { promotionStorage } from "./promotionStorage";

const {
  increasePromotionModalDisplayedNumberOfTimes: count,
  isPromotionModalDisplayedMaxNumberOfTimes: isUsedUp,
} = promotionStorage;

// Each row has its own id, so the counts of one row don't leak into the next.
it.each([
  { id: "never-shown", limit: 0, times: 0, skip: false, expected: false },
  { id: "once-despite-zero", limit: 0, times: 1, skip: false, expected: true },
  { id: "one-left", limit: 2, times: 1, skip: false, expected: false },
  { id: "at-the-limit", limit: 2, times: 2, skip: false, expected: true },
  { id: "skipped", limit: 1, times: 1, skip: true, expected: false },
  { id: "", limit: 1, times: 1, skip: false, expected: false },
])("the promotion “$id” is used up: $expected", async ({ id, limit, times, skip, expected }) => {
  // One at a time: counting reads the number and then writes it back.
  for (let shown = 0; shown < times; shown++) await count(id, skip);
  expect(await isUsedUp(limit, id)).toBe(expected);
});
