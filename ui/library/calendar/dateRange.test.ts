/*
 * Checks which days are marked after a series of presses, by running them through the range
 * functions without drawing a calendar.
 */
import { stringToDate } from "@quarvel/ui/design-system/date-picker";
import { afterAll, beforeAll, expect, it } from "vitest";
import { getListOfMarkedDates, NO_RANGE, updateDateList } from "./dateRange";

const zoneBefore = process.env.TZ;
beforeAll(() => {
  // A zone that changes its clocks is needed for two of the cases. October 31 to November 2 lasts
  // 49 hours there and March 7 to 9 only 47; both round to 2 days and so give 3 marks.
  process.env.TZ = "America/Chicago";
});
afterAll(() => {
  process.env.TZ = zoneBefore;
});

it.each([
  { story: "one day", pressed: ["2026-07-16"], marks: { "2026-07-16": "start" } },
  { story: "the same day twice", pressed: ["2026-07-16", "2026-07-16"], marks: { "2026-07-16": "start" } },
  {
    story: "the later day first",
    pressed: ["2026-07-17", "2026-07-16"],
    marks: { "2026-07-16": "start", "2026-07-17": "end" },
  },
  {
    story: "over the end of daylight saving time",
    pressed: ["2026-10-31", "2026-11-02"],
    marks: { "2026-10-31": "start", "2026-11-01": "middle", "2026-11-02": "end" },
  },
  {
    story: "over the start of daylight saving time",
    pressed: ["2026-03-07", "2026-03-09"],
    marks: { "2026-03-07": "start", "2026-03-08": "middle", "2026-03-09": "end" },
  },
  {
    story: "a third day",
    pressed: ["2026-07-01", "2026-07-31", "2026-07-16"],
    marks: { "2026-07-16": "start" },
  },
])("pressing $story marks $marks", ({ pressed, marks }) => {
  // Each press works on the range left by the one before, starting from none.
  const { days } = pressed.map(stringToDate).reduce(updateDateList, NO_RANGE);
  expect(getListOfMarkedDates(days)).toEqual(marks);
});
