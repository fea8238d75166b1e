/*
 * Checks the date helpers in time zones on both sides of UTC, where a day most easily slips to its
 * neighbour. The cases cover the way from text to date and back, the limits of selection and the
 * comparison of months.
 */
import { afterAll, beforeAll, describe, expect, it } from "vitest";
import {
  formatDate,
  isAfterMaxDate,
  isBeforeMinDate,
  isSameMonth,
  noonOf,
  stringToDate,
  toDateData,
} from "./dates";

describe.each(["America/Los_Angeles", "America/New_York", "Pacific/Auckland"])("in %s", (timeZone) => {
  const before = process.env.TZ;
  // Set in a hook, not in the describe body: the bodies all run before the first test, and the
  // last zone would hold for every case.
  beforeAll(() => {
    process.env.TZ = timeZone;
  });
  afterAll(() => {
    process.env.TZ = before;
  });

  // Besides New Year and a leap day, these are the days on which the clocks change in the United
  // States.
  it.each(["2026-01-01", "2026-03-08", "2026-11-01", "2028-02-29"])("%s stays the day that it is", (day) => {
    expect(formatDate(stringToDate(day))).toBe(day);
    expect(stringToDate(day).getHours()).toBe(0);
  });

  it("the first and the last day can be selected, whatever their time", () => {
    const lateEvening = new Date(2026, 6, 31, 23, 30);
    const [dayBefore, theDay, dayAfter] = [
      toDateData(2026, 7, 30),
      toDateData(2026, 7, 31),
      toDateData(2026, 8, 1),
    ];
    expect([dayBefore, theDay, dayAfter].map((day) => isBeforeMinDate(day, lateEvening))).toEqual([
      true,
      false,
      false,
    ]);
    expect([dayBefore, theDay, dayAfter].map((day) => isAfterMaxDate(day, lateEvening))).toEqual([
      false,
      false,
      true,
    ]);
    // Without a limit, no day is too early or too late.
    expect(isBeforeMinDate(theDay) || isAfterMaxDate(theDay)).toBe(false);
  });

  it("the arrows lead to every month that has a day to select", () => {
    const lateEvening = new Date(2026, 6, 31, 23, 30);
    const midnight = new Date(2026, 6, 1);
    // A date alone is read as midnight UTC, which is still June 30 in the American zones.
    const shownMonth = new Date("2026-07-01");
    expect([lateEvening, midnight].map((day) => isSameMonth(shownMonth, noonOf(day)))).toEqual([true, true]);
  });
});

it("months are compared as London has them", () => {
  // 22:00 at five hours behind UTC is 03:00 UTC on August 1, so London is already in August.
  const lateInTexas = new Date("2026-07-31T22:00:00-05:00");
  expect(isSameMonth(lateInTexas, new Date("2026-08-01"))).toBe(true);
  expect(isSameMonth(lateInTexas, undefined)).toBe(false);
});
