/*
 * Checks the history's functions without drawing anything: which tests a filter keeps, how dates
 * and speeds are written, and how raw entries become tests. Most moments are built from local
 * dates, since days and years are told apart in local time.
 */
import { TimeInMs } from "@quarvel/core/utils/pure";
import { expect, it, onTestFinished, vi } from "vitest";
import {
  dateText,
  figuresText,
  filtered,
  type HistoryEntry,
  initQuickFilter,
  type PastTest,
  quickFilters,
  rangeText,
  timeText,
  toPastTests,
  yearAbove,
} from "./history";

const now = new Date(2027, 2, 10, 12).getTime();
/**
 * Fills in nothing but at, so the results suit only functions that read no other field.
 */
const testsAt = (...moments: (number | Date)[]) => moments.map((at) => ({ at: Number(at) }) as PastTest);

// A test exactly as old as a window is outside it: at 30 days it misses the 30-day window and
// counts for 90. One from the future, at age -1, is in none. Where all windows are empty, as at
// 200 days, the starting filter still keeps the test.
it.each([
  { ages: [5, 40, 100], kept: [5], windows: [30, 90, 180] },
  { ages: [40, 100], kept: [40], windows: [90, 180] },
  { ages: [30], kept: [30], windows: [90] },
  { ages: [-1, 100, 180], kept: [100], windows: [180] },
  { ages: [200], kept: [200], windows: [] },
])("of tests $ages days old the quick filter starts with $kept", ({ ages, kept, windows }) => {
  const aged = (days: number[]) => testsAt(...days.map((age) => now - age * TimeInMs.DAY));
  const tests = aged(ages);
  expect(filtered(tests, initQuickFilter(tests, now), now)).toEqual(aged(kept));
  expect(quickFilters(tests, now).flatMap(({ days, hasTests }) => (hasTests ? days : []))).toEqual(windows);
});

// The unit is added only where the sent text lacks it, and text without a number counts as not
// measured.
it.each([
  { sent: "312.4", shown: "312.4 Mbps" },
  { sent: "1,024.5 Mbps", shown: "1,024.5 Mbps" },
  { sent: undefined, shown: "not measured" },
  { sent: "--", shown: "not measured" },
])("a speed of $sent reads $shown", ({ sent, shown }) => {
  expect(figuresText({ downloadSpeedFormatted: sent } as PastTest)).toContain(`Download ${shown},`);
});

// Midnight at the start of 5 March is in, midnight at its end is out.
it("takes one chosen day whole, and no other", () => {
  const tests = testsAt(
    new Date(2027, 2, 6),
    new Date(2027, 2, 5, 23, 59),
    new Date(2027, 2, 5),
    new Date(2027, 2, 4, 23, 59),
  );
  expect(filtered(tests, { kind: "range", first: "2027-03-05", last: "2027-03-05" }, now)).toEqual(
    tests.slice(1, 3),
  );
});

// The first row gets no year; a later one does where its year differs from the row above.
it.each([
  { years: [2024, 2023, 2023], above: [undefined, undefined, undefined] },
  { years: [2024, 2024, 2023], above: [undefined, undefined, 2023] },
])("rows of $years get the years $above", ({ years, above }) => {
  const tests = testsAt(...years.map((year) => new Date(year, 5, 1)));
  expect(tests.map((_, index) => yearAbove(tests, index))).toEqual(above);
});

it("writes the time of day with its points", () => {
  expect(timeText(new Date(2027, 2, 5, 15, 7).getTime())).toBe("3:07 p.m.");
});

// The language comes from navigator, which is replaced for this test and put back even if an
// expectation fails.
it("names the month in Spanish", () => {
  onTestFinished(() => void vi.unstubAllGlobals());
  vi.stubGlobal("navigator", { languages: ["es-US"] });
  const january = new Date(2027, 0, 5).getTime();
  expect([dateText(january), rangeText(january, january)]).toEqual([
    expect.stringContaining("ene"),
    expect.stringContaining("ene"),
  ]);
});

// Three of the five entries have a moment, as ISO text in either field or as milliseconds. A
// single millisecond between them has to be enough for different ids.
it("tells tests apart by their moment, in whichever form it comes, and leaves out those without one", () => {
  const text = new Date(now).toISOString();
  const entries = [
    { timestamp: text },
    { dateTimeStamp: now - 1 },
    { dateTimeStamp: new Date(now - 2).toISOString() },
    { timestamp: null },
    null,
  ];
  const tests = toPastTests(entries as HistoryEntry[]);
  expect(tests.map(({ at }) => now - at)).toEqual([0, 1, 2]);
  expect(new Set(tests.map(({ id }) => id)).size).toBe(3);
});
