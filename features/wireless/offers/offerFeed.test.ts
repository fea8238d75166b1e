/*
 * Checks the colour and separator for each listed status, with `UNPAID` standing for words that
 * the table lacks.
 */
import { expect, it } from "vitest";
import { segmentItem } from "./offerFeed";

it.each([
  ["PAID", "BLUE_DISABLED", false],
  ["PAID_MILESTONE_ACHIEVED", "BLUE", true],
  ["MILESTONE_NOT_ACHIEVED", "", true],
  ["UNPAID", "", false],
])("a stretch that is %s is drawn in '%s'", (progressStatus, color, separator) => {
  expect(segmentItem({ progressStatus, lengthPercent: 40 })).toEqual({ color, separator, percentage: 40 });
});
