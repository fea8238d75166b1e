/*
 * Tests the rules behind the chart without drawing it: which values the grid shows, that heights
 * stay in proportion, which point a tap finds, and how records become a ranked week. The last test
 * runs in a time zone behind UTC, where taking a date at face value would put it on the day
 * before.
 */
import { expect, it, vi } from "vitest";
import { CHART_HEIGHT, getTickValuesAndPositions, nearestPoint, scaleOf } from "./scale";
import { type DeviceRecord, lastWeekOf, usageDaysOf } from "./usage";

const MB = 1024 ** 2;
const GB = 1024 ** 3;

it.each([
  { ticks: 7, gb: 0, values: [] },
  { ticks: 7, gb: 1, values: [0, 0.2, 0.3, 0.5, 0.7, 0.8, 1] },
  { ticks: 7, gb: 5, values: [0, 0.8, 1.7, 2.5, 3.3, 4.2, 5] },
  { ticks: 7, gb: 7, values: [0, 1, 2, 4, 5, 6, 7] },
  { ticks: 5, gb: 10, values: [0, 3, 5, 8, 10] },
])("divides $gb GB into $ticks ticks", ({ ticks, gb, values }) => {
  // The values are even steps, rounded: 5 GB in 7 ticks steps by 0.83 and gives 0.8 and 1.7, while
  // 10 GB in 5 ticks steps by 2.5 and gives 3 and 5.
  expect(getTickValuesAndPositions(ticks, 150, [{ x: 0, y: gb * GB }]).values).toEqual(values);
});

it.each([1.4, 1.6])("draws a peak of %s GB inside the chart, and the grid where its values lie", (gb) => {
  const { yOf, gridLines } = scaleOf([{ x: 0, y: gb * GB }]);
  expect(gridLines.find(({ label }) => label === "1 GB")?.y).toBe(yOf(GB));
  // Height must grow in proportion to the bytes, also for peaks that round down to 1 or up to 2.
  expect(CHART_HEIGHT - yOf(gb * GB)).toBeCloseTo(gb * (CHART_HEIGHT - yOf(GB)));
});

it.each([
  { tap: { x: 90, y: 95 }, found: { day: 1, line: 1 } },
  { tap: { x: 10, y: 50 }, found: { day: 0, line: 0 } },
])("finds the point nearest to $tap", ({ tap, found }) => {
  const level = (y: number) => [0, 100].map((x) => ({ x, y }));
  expect(nearestPoint([level(0), level(100)], tap)).toEqual(found);
});

it("ranks devices by the bytes of the last week, whatever their unit and their timestamps, west of Greenwich", () => {
  vi.stubEnv("TZ", "America/Chicago");
  // Midnight UTC, which in Chicago is still 18:00 on the day before in early March.
  const dated = (day: number) => Date.UTC(2027, 2, day);
  const record = (id: string, day: number, amount: number, unit: DeviceRecord["unit"]) => ({
    [id]: [{ id, date: dated(day), adjustedValue: amount, download: amount, upload: 0, unit }],
  });
  // The house counts in seconds and the devices in milliseconds.
  const days = usageDaysOf({
    byHouse: [8, 7, 6, 5, 4, 3, 2, 1].map((day) => ({ x: dated(day) / 1000, y: 9 * GB })),
    byDevice: {
      ...record("phone", 8, 900, "MB"),
      ...record("tv", 8, 2, "GB"),
      ...record("longAgo", 1, 8, "GB"),
      ...record("lamp", 3, 1, "KB"),
      ...record("laptop", 2, 1, "GB"),
    },
  });

  // Day 1 lies outside the week of days 2 to 8, so longAgo is missing despite its 8 GB. 900 MB
  // ranks below 1 GB although its number is larger.
  expect(lastWeekOf(days).devices.map(({ id }) => id)).toEqual(["tv", "laptop", "phone"]);
  // The last day is the 8th at local midnight, with the downloads of tv and phone added up in
  // bytes.
  expect(days.home.at(-1)).toMatchObject({
    dateTimeStamp: new Date(2027, 2, 8).getTime(),
    downloadValue: 2 * GB + 900 * MB,
  });
});
