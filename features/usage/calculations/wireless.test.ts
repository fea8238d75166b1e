/*
 * Checks the wireless calculations against one made-up answer, read as if today were March 15,
 * 2027. The answer goes through `buildWirelessFilteredData`, and the totals, bars and labels of
 * each time range are compared with sums that can be done by hand. Further cases cover bills
 * without usage, dates with time zones, the ranking of numbers called or texted, hotspot
 * allowances and percentages.
 */
import { describe, expect, it } from "vitest";
import { filterCallTextDetails, prepareCallTextDetails } from "./callsAndTexts";
import { ACCOUNT_CTN_HOUSE } from "./constants";
import { getHotSpotAllowanceByTimeRange, prepareHotspotProgressBar } from "./hotspot";
import { getPercentageChange } from "./sizes";
import type { WirelessUsageAnswer } from "./wirelessAnswer";
import { buildWirelessFilteredData } from "./wirelessFilters";

const GB = 1024 ** 3;
const [JANE, THEO] = ["5550100142", "5550100143"];
const gb = (day: string, adjustedValue: number) => ({
  date: Date.parse(`2027-${day}`),
  adjustedValue,
  unit: "GB",
});

/**
 * The days sit on the edges of the periods on purpose: March 9 ends the last bill and March 10
 * starts the current one. The 99 GB of February 10 are listed under the middle bill but lie one
 * day after its end, so they must not turn up in any total. Theo's entry has a text as its amount
 * and another unit.
 */
const answer: WirelessUsageAnswer = {
  currentStartDate: "2027-03-10",
  carousel: [{ id: JANE }, { id: THEO }],
  lastBillRangeString: "2027-02-10 - 2027-03-09",
  midBillRangeString: "2027-01-10 - 2027-02-09",
  graph: {
    byDevice: {
      [JANE]: [gb("03-01", 16), gb("03-09", 8), gb("03-10", 4), gb("03-14", 2), gb("03-15", 1)],
      [THEO]: [{ dateString: "2027-03-14", adjustedValue: "512", unit: "MB" }],
    },
    lastBillPeriod: { [JANE]: [gb("02-10", 5), gb("03-01", 16), gb("03-09", 8)] },
    midBillPeriod: { [JANE]: [gb("01-20", 3), gb("02-10", 99)] },
  },
};

describe("the time ranges on March 15", () => {
  const filters = buildWirelessFilteredData(answer, "2027-03-15");

  // The account's sums in GB, Jane's and Theo's together. Today has 1, and yesterday 2 + 0.5 =
  // 2.5. The week of March 8 to 14 has 8 + 4 + 2 + 0.5 = 14.5, against 16 from March 1 to 7. Since
  // the bill's start on March 10 there are 4 + 2 + 1 + 0.5 = 7.5 in six days, against 5 in the
  // last bill's first six. The two bills have 3 and 5 + 16 + 8 = 29, together 32.
  it.each([
    { range: "DAILY", total: 1, before: 2.5, bars: 2, what: "compares with yesterday" },
    { range: "WEEKLY", total: 14.5, before: 16, bars: 7, what: "leaves today out" },
    { range: "MONTHLY", total: 7.5, before: 5, bars: 6, what: "is cut at the bill's start" },
    { range: "BILLING_CYCLE", total: 32, before: undefined, bars: 2, what: "keeps each bill to its days" },
  ] as const)("$range $what", ({ range, total, before, bars }) => {
    const filter = filters[range][ACCOUNT_CTN_HOUSE];
    expect(filter?.usageTotal).toEqual({ size: total, unitType: "GB" });
    expect(filter?.prevUsageTotal?.size).toBe(before);
    expect(filter?.dataPoints).toHaveLength(bars);
  });

  it("names days and bills, oldest first, and keeps the lines apart", () => {
    const labels = (range: "WEEKLY" | "BILLING_CYCLE") =>
      filters[range][JANE]?.dataPoints.map(({ label }) => label);
    expect(labels("WEEKLY")).toEqual(["Mon 8", "Tue 9", "Wed 10", "Thu 11", "Fri 12", "Sat 13", "Sun 14"]);
    expect(labels("BILLING_CYCLE")).toEqual(["Jan 10 - Feb 9", "Feb 10 - Mar 9"]);
    // Theo's half gigabyte stays in his own line.
    expect(filters.WEEKLY[THEO]?.usageTotal).toEqual({ size: 512, unitType: "MB" });
  });
});

it("calls a bill by the days that the answer gives it, also one without usage", () => {
  // Only the times are given here, not `firstBillRangeString`. The period therefore has no days of
  // its own, and its bar rests on this range alone.
  const firstBillRange = `${Date.parse("2026-12-10")} - ${Date.parse("2027-01-09")}`;
  const bills = buildWirelessFilteredData({ ...answer, firstBillRange }, "2027-03-15").BILLING_CYCLE[JANE];
  expect(bills?.dataPoints[0]).toMatchObject({ label: "Dec 10 - Jan 9", value: 0 });
  expect(bills?.startDate).toBe(Date.parse("2026-12-10"));
});

// The day counts as it is written, not as it falls in UTC: the first time is already March 16
// there, and the second still March 14.
it.each(["2027-03-15T23:30:00-08:00", "2027-03-15T00:30:00+09:00", "03/15/2027"])(
  "counts a call of %s on March 15",
  (dateString) => {
    const usageDetail = { byDeviceVoice: { [JANE]: [{ dateString, adjustedValue: 4 }] } };
    const today = buildWirelessFilteredData({ ...answer, usageDetail }, "2027-03-15").DAILY[JANE];
    expect(today?.totals).toMatchObject({ callCount: 1, callDuration: 4 });
  },
);

it("lists the most frequent numbers by direction, and both directions together on top", () => {
  const texts = (partyNumber: string, direction: string | undefined, value: number) =>
    ({ date: 0, usageType: "TEXT", phoneNumber: JANE, partyNumber, direction, value }) as const;
  // The same number is written in two ways and must be counted as one: 3 + 4 = 7 outgoing. The
  // record without a direction goes to the incoming ones, which makes 9 on top.
  const records = [
    texts("5550100107", "outgoing", 3),
    texts("555-010-0107", "OUTGOING", 4),
    texts("5550100107", undefined, 2),
    texts("5550100112", "OUTGOING", 8),
  ];
  const listed = (type: "TEXT" | "VOICE", tab: "TOP" | "INCOMING" | "OUTGOING") =>
    filterCallTextDetails(prepareCallTextDetails(records, type, {}), tab).map(
      ({ partyNumber, count }) => `${partyNumber.slice(-4)}×${count}`,
    );
  expect(listed("TEXT", "TOP")).toEqual(["0107×9", "0112×8"]);
  expect(listed("TEXT", "OUTGOING")).toEqual(["0112×8", "0107×7"]);
  expect(listed("TEXT", "INCOMING")).toEqual(["0107×2"]);
  // For calls each record counts once, whatever its value, so the two outgoing records of 0107
  // give 2 rather than 7.
  expect(listed("VOICE", "OUTGOING")).toEqual(["0107×2", "0112×1"]);
});

describe("hotspots", () => {
  const limited = (alloc?: string) => ({ status: true, alloc });
  // Over the bills Jane's allowances add up to 5 + 5 + 2.5 = 12.5. One bill without `alloc` is
  // enough to make Theo's sum unlimited. The tablet's `status` is false, so it has no allowance at
  // all, not one of 0.
  const allocations = {
    [JANE]: {
      current: limited("10"),
      lastBillPeriod: limited("5"),
      midBillPeriod: limited("5"),
      firstBillPeriod: limited("2.5"),
    },
    [THEO]: {
      current: limited(),
      lastBillPeriod: limited("5"),
      midBillPeriod: limited(),
      firstBillPeriod: limited("5"),
    },
    tablet: { current: { status: false, alloc: "0" } },
  };

  it.each([
    { line: JANE, range: "WEEKLY", allowance: "10" },
    { line: JANE, range: "BILLING_CYCLE", allowance: "12.5" },
    { line: THEO, range: "BILLING_CYCLE", allowance: "Unlimited" },
    { line: "tablet", range: "MONTHLY", allowance: undefined },
    { line: "tablet", range: "BILLING_CYCLE", allowance: undefined },
  ] as const)("$line may use $allowance in $range", ({ line, range, allowance }) => {
    expect(getHotSpotAllowanceByTimeRange(allocations, range, line)).toBe(allowance);
  });

  it("fills a bar for each line, the busiest first", () => {
    const used = (phoneNumber: string, value: number) =>
      ({ date: 0, usageType: "HOTSPOT", phoneNumber, value }) as const;
    // Jane's two records make 2.5 GB, a quarter of her 10. Theo has no limit to measure against,
    // so his bar stays at 0, and without a name in the mapping he is shown by his number.
    const records = [used(THEO, GB), used(JANE, GB), used(JANE, 1.5 * GB)];
    expect(prepareHotspotProgressBar(records, "WEEKLY", { [JANE]: "Jane" }, allocations)).toMatchObject([
      { deviceName: "Jane", percent: 25, maxText: "2.5GB" },
      { deviceName: "(555) 010-0143", percent: 0, maxText: "Unlimited" },
    ]);
  });
});

// Covers plain numbers, sizes in different units and the zero that can't be divided by. 512 MB is
// half of 1 GB, hence -50.
it.each([
  { before: 0, now: 5, change: 0 },
  { before: 200, now: 300, change: 50 },
  { before: { size: 1, unitType: "GB" }, now: { size: 512, unitType: "MB" }, change: -50 },
])("from $before to $now is $change percent", ({ before, now, change }) => {
  expect(getPercentageChange(before, now)).toBe(change);
});
