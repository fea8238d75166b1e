/*
 * Checks how raw usage answers become points, totals and device rankings, in two time zones.
 * `home` builds one household with amounts chosen so that a sum shows which source and which days
 * it came from. The tests pass a fixed `now` to `usageInRange`, so its results don't depend on the
 * real clock. Further tests cover the reading of figures, device names, presses in the sheet of
 * days and spoilt ranges.
 */
import { afterEach, describe, expect, it, vi } from "vitest";
import type { HourlyInternetUsage } from "./answers";
import { last31DaysOf, readFigures } from "./last31Days";
import { afterDayPress, getLast7DaysData, rangeFrom, rangeOfSpan, type UsageDayEntry } from "./ranges";
import { usageInRange } from "./rangeUsage";

const HOUR_MS = 3_600_000;

afterEach(() => void vi.unstubAllEnvs());

// One zone lies behind UTC and one ahead, so a mix-up of UTC and local dates shifts a day in at
// least one of them.
describe.each(["America/Los_Angeles", "Asia/Tokyo"])("in %s, on the evening of 3 March", (zone) => {
  /** The TV uses one byte an hour, and on each whole day 100 times its number. The phone joined today. */
  function home() {
    // Set before the first `Date`, because `at` builds its times in local time.
    vi.stubEnv("TZ", zone);
    const at = (day: number, hour: number) => new Date(2027, 2, day, hour).getTime();
    const now = at(3, 20) + HOUR_MS / 2;
    // 168 hours reach back to 21:00 on 24 February, so the hourly list covers that day only in
    // part. The whole days run from 24 February to 2 March, since day 0 of March is 28 February.
    const hourly: HourlyInternetUsage = {
      dataUsage: {
        hourlyPerDeviceUsageData: Array.from({ length: 168 }, (_, ago) => ({
          [at(3, 20 - ago)]: [
            { macId: "tv", actualValue: 1 },
            ...(ago ? [] : [{ macId: "phone", actualValue: 50 }]),
          ],
        })),
        dailyPerDeviceUsageData: [-4, -3, -2, -1, 0, 1, 2].map((day) => ({
          [at(day, 12)]: [{ macId: "tv", actualValue: 100 * new Date(at(day, 12)).getDate() }],
        })),
      },
    };
    const days = getLast7DaysData("en", "Today", now);
    const span = (first: number, last: number) =>
      rangeOfSpan({ startDate: days[first] as UsageDayEntry, endDate: days[last] as UsageDayEntry });
    return { now, hourly, span };
  }

  // Today's 71 is 21 hours of the TV, from 0:00 to 20:00, plus the phone's 50; by the hour, the
  // last point is 1 + 50.
  it.each([
    { what: "both ends of a span", first: 3, last: 5, points: [2800, 100, 200] },
    { what: "today's hours at the end of a span", first: 5, last: 6, points: [200, 71] },
    { what: "one earlier day by the hour", first: 5, last: 5, points: Array(24).fill(1) },
    { what: "today up to the running hour", first: 6, last: 6, points: [...Array(20).fill(1), 51] },
  ])("counts $what", ({ first, last, points }) => {
    const { now, hourly, span } = home();
    expect(usageInRange({ hourly }, span(first, last), now).home.points).toEqual(points);
  });

  it("ranks the devices by their sums of the range, and leaves out those that used nothing in it", () => {
    const { now, hourly } = home();
    const ranking = (usageType: "HOURLY" | "WEEKLY") =>
      usageInRange({ hourly }, { usageType }, now).devices.map(({ macId, actualValue }) => [
        macId,
        actualValue,
      ]);
    expect(ranking("HOURLY")).toEqual([
      ["phone", 50],
      ["tv", 24],
    ]);
    // The week ends yesterday, before the phone's only hour.
    expect(ranking("WEEKLY")).toEqual([["tv", 100 * (24 + 25 + 26 + 27 + 28 + 1 + 2)]]);
  });

  it("ends the older views' week with today's hours", () => {
    const { now, hourly } = home();
    const { points } = usageInRange({ hourly }, { usageType: "WEEKLY", weekEndsToday: true }, now).home;
    expect(points).toEqual([2500, 2600, 2700, 2800, 100, 200, 71]);
  });

  it("counts a cycle from its first day up to yesterday", () => {
    const { now, hourly } = home();
    // The stamp is UTC midnight, which in Los Angeles is still 27 February; the count must start
    // on the 28th all the same.
    const billing = { billingCycleData: [{ value: 0, timestamp: Date.UTC(2027, 1, 28) }] };
    const { points } = usageInRange({ hourly, billing }, { usageType: "BILLING_CYCLE" }, now).home;
    expect(points).toEqual([2800, 100, 200]);
  });

  it("keeps the 2nd of two months apart, and counts a day that two answers know only once", () => {
    const { now, hourly } = home();
    const tv = [Date.UTC(2027, 1, 2), Date.UTC(2027, 2, 2)].map((date) => ({
      date,
      adjustedValue: 1,
      unit: "KB",
    }));
    const month = last31DaysOf({ graph: { byDevice: { tv } } });
    const { points } = usageInRange({ hourly, month }, { usageType: "DAILY" }, now).home;
    // The range runs from 31 January to 2 March. Index 2 is 2 February, known only to the month: 1
    // KB = 1024. Index 30 is 2 March, where the daily list's 200 wins over the month's 1024.
    expect([points.length, points[2], points[30]]).toEqual([31, 1024, 200]);
  });
});

it.each([Date.UTC(2027, 2, 2), String(Date.UTC(2027, 2, 2)), "2027-03-02"])(
  "a home's day may come as %s",
  (date) => {
    const answer = { graph: { byHouse: [{ date, adjustedValue: "5" }] } } as object;
    readFigures(answer);
    const day = { dateTimeStamp: new Date(2027, 2, 2).getTime(), adjustedValue: 5 };
    expect(last31DaysOf(answer).home).toMatchObject([day]);
  },
);

it("knows the devices by what the carrier is sure to tell: today's sums, the month's days, a record's own name", () => {
  const now = new Date(2027, 2, 3, 20).getTime();
  const at = (day: number) => new Date(2027, 2, day, 12).getTime();
  const tv = { macId: "tv", label: "Attic TV", type: "tv" };
  const sums: HourlyInternetUsage = {
    dataUsage: { devicesDailyUsageData: [{ ...tv, adjustedValue: 2, unit: "KB" }] },
  };
  const month = last31DaysOf({
    graph: { byDevice: { tv: [{ date: Date.UTC(2027, 2, 2), adjustedValue: 3, name: "Attic TV" }] } },
  });
  const named: HourlyInternetUsage = {
    dataUsage: { dailyPerDeviceUsageData: [{ [at(2)]: [{ ...tv, actualValue: 4 }] }] },
  };
  const seen = (sources: Parameters<typeof usageInRange>[0], usageType: "HOURLY" | "WEEKLY") =>
    usageInRange(sources, { usageType }, now).devices.map(({ label, actualValue }) => [label, actualValue]);
  // No hours came, so today's sum of 2 KB stands in for them.
  expect(seen({ hourly: sums }, "HOURLY")).toEqual([["Attic TV", 2048]]);
  // Today's sum stays out of a week that ends yesterday; the 3 bytes are the month's.
  expect(seen({ hourly: sums, month }, "WEEKLY")).toEqual([["Attic TV", 3]]);
  expect(seen({ hourly: named }, "WEEKLY")).toEqual([["Attic TV", 4]]);
});

it.each([
  { when: "two days take those between them along", chosen: [0], pressed: 4, after: [0, 1, 2, 3, 4] },
  { when: "a day inside stays", chosen: [0, 1, 2], pressed: 1, after: [0, 1, 2] },
  { when: "an end goes", chosen: [0, 1, 2], pressed: 2, after: [0, 1] },
  { when: "the only day goes", chosen: [3], pressed: 3, after: [] },
])("in the sheet of days $when", ({ chosen, pressed, after }) => {
  expect(afterDayPress(chosen, pressed)).toEqual(after);
});

it("opens on 24 hours when an address has spoilt the range", () => {
  // `as never` lets through values that the types forbid.
  expect(rangeFrom("YEARLY" as never, "[object Object]" as never)).toEqual({ usageType: "HOURLY" });
});
