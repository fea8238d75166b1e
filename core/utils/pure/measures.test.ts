/*
 * Pins edge cases of amounts, sizes and calendar days as tables of an input and its exact result.
 * Amounts pass through whole cents before they are written, so rounding and sign are settled
 * there. The last test sets the clock, and the hook puts the real one back.
 */
import { afterEach, expect, it, vi } from "vitest";
import { convertToUnit, formatFileSize, formatMoney, Tempo, toCents } from ".";

afterEach(() => vi.useRealTimers());

// 1.005 is read as the digits 1 and 005, so 1005 / 10 rounds to 101 cents; -0.001 rounds to 0
// cents and so loses its sign.
it.each([
  [1234567.5, "$1,234,567.50"],
  ["$1,084.5", "$1,084.50"],
  [-5, "-$5.00"],
  ["$-12.50", "-$12.50"],
  [1.005, "$1.01"],
  [0.1 + 0.2, "$0.30"],
  [-0.001, "$0.00"],
  [".5", "$0.50"],
  ["", ""],
  ["12 dollars", ""],
  [Number.NaN, ""],
  [null, ""],
])("writes the amount %s as '%s'", (dollars, written) => {
  expect(formatMoney(dollars)).toBe(written);
});

it("counts cents without a remainder", () => {
  expect(["19.99", 84.37, "0.00"].map(toCents)).toEqual([1999, 8437, 0]);
});

// A negative count reaches no unit's threshold and stays in bytes; past TB the number just grows.
it.each([
  [1023, 1023, "B"],
  [1024, 1, "KB"],
  [1590, 1.6, "KB"],
  [1024 ** 5, 1024, "TB"],
  [-2048, -2048, "B"],
  [Number.NaN, 0, "B"],
])("%d bytes are %d %s", (bytes, size, unitType) => {
  expect(formatFileSize(bytes)).toEqual({ size, unitType });
});

it("converts between units, however the server spells them", () => {
  expect(convertToUnit({ size: 512, unitType: "mb" }, "GB")).toBe(0.5);
});

it.each([
  ["02/29/2028", "2028-02-29"],
  ["02/30/2027", undefined],
  ["02/2", undefined],
  ["", undefined],
])("reads the typed date '%s' as %s", (typed, day) => {
  expect(Tempo.strict(typed, "MM/DD/YYYY")?.format("YYYY-MM-DD")).toBe(day);
});

// 18:00 at -08:00 is 02:00 UTC on the 11th: a time with an offset counts for its UTC day.
it.each([
  ["2027-03-10T00:00:00Z", "2027-03-10"],
  ["2027-03-10T18:00:00-08:00", "2027-03-11"],
  ["2027-03-10", "2027-03-10"],
  ["03/10/2027", "2027-03-10"],
  [String(Date.UTC(2027, 2, 10)), "2027-03-10"],
  ["soon", undefined],
  [undefined, undefined],
])("takes the server's date %s for %s", (date, day) => {
  expect(Tempo.serverDay(date)).toBe(day);
});

// From 23:30 on the 13th to the start of the 15th is about one day in hours, but two by the
// calendar.
it("counts days from the customer's today, also late in the evening and over a change of the clocks", () => {
  vi.setSystemTime(new Date(2027, 2, 13, 23, 30));
  expect(Tempo.daysBetween(Tempo.today(), "2027-03-15")).toBe(2);
  expect(Tempo.addDays(Tempo.today(), 19)).toBe("2027-04-01");
});
