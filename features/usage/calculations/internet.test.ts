/*
 * Runs the home internet calculations from raw answers to finished filter data. The day tests
 * share one graph and a fixed today, so changing either shifts the expected bars, totals and
 * shares of several cases. The hour and bill tests bring their own data.
 */
import { describe, expect, it } from "vitest";
import { buildFilterDateRangeString } from "./days";
import { buildDeviceTypesFromDeviceList } from "./deviceLists";
import { getLast31DaysGraph, getNormalizedUsageData, previousBills } from "./internetAnswers";
import {
  buildInternetUsageBillsFilterData,
  buildInternetUsageTodayFilterData,
  buildInternetUsageUnbilledFilterData,
  buildInternetUsageWeekFilterData,
} from "./internetFilters";

const GB = 1024 ** 3;
/**
 * A date without a time is parsed as UTC midnight, the same stamp that `stampOf` gives a calendar
 * day.
 */
const stamp = (day: string) => Date.parse(`2027-${day}`);
/**
 * House amounts are given in bytes, while devices below name their unit.
 */
const house = (day: string, gb: number) => ({ date: stamp(day), adjustedValue: gb * GB });
const device = (day: string, adjustedValue: number, type?: string) => ({
  date: stamp(day),
  adjustedValue,
  unit: "GB",
  type,
});

/**
 * "gone" has no entries in the graph, so Den shows that a missing member adds nothing.
 */
const groups = { Office: { list: [{ id: "laptop" }] }, Den: { list: [{ id: "tv" }, { id: "gone" }] } };
/**
 * The quiet 03-02 is dropped, so the house's series starts on 03-05 and runs to 03-14, which makes
 * ten days. The plug has no type and ends up under Unknown.
 */
const graph = {
  byHouse: [house("03-02", 0), house("03-05", 8), house("03-08", 1), house("03-13", 3)],
  byDevice: {
    tv: [device("03-13", 3, "TV")],
    laptop: [device("03-05", 8, "Computer")],
    plug: [device("03-08", 1)],
    idle: [device("03-08", 0)],
  },
};

const TODAY = "2027-03-15";

describe("a home's days", () => {
  it("make a week that ends yesterday, also when yesterday was quiet", () => {
    // The week holds 1 + 3 = 4 GB, so the TV's 3 GB are 75 percent and the plug's 1 GB is 25. Only
    // three days come before the week, and they hold the 8 GB of 03-05.
    const week = buildInternetUsageWeekFilterData(getLast31DaysGraph({ graph }, TODAY), groups);
    expect(buildFilterDateRangeString("WEEKLY", week?.startDate, week?.endDate)).toBe("Mar 8 - Mar 14");
    expect(week?.dataPoints.map(({ value }) => value / GB)).toEqual([1, 0, 0, 0, 0, 3, 0]);
    expect(week?.dataPoints[0]?.label).toBe("Mon 8");
    expect(week?.prevUsageTotal?.size).toBe(8);
    expect(week?.groupList).toMatchObject([
      { groupName: "Den", usagePercentage: 75, deviceCount: 1 },
      { groupName: "Office", usagePercentage: 0, deviceCount: 0 },
    ]);
    expect(week && buildDeviceTypesFromDeviceList(week.deviceList ?? [], week.usageTotal)).toMatchObject([
      { type: "TV", usagePercentage: 75 },
      { type: "Unknown", usagePercentage: 25 },
    ]);
  });

  // From 03-08 on, seven of the ten days remain. A start on 03-03 puts two zero days in front,
  // hence 12 bars. The one in January lies more than 31 days before 03-14, so nothing is added. A
  // bill that starts today has no days yet but still gives a result.
  it.each([
    { start: "03-08", bars: 7, gb: 4, when: "within them" },
    { start: "03-03", bars: 12, gb: 12, when: "before the first usage" },
    { start: "01-03", bars: 10, gb: 12, when: "too long ago" },
    { start: "03-15", bars: 0, gb: 0, when: "today" },
  ])("make a bill that starts $when", ({ start, bars, gb }) => {
    const unbilled = buildInternetUsageUnbilledFilterData(getLast31DaysGraph({ graph }, TODAY), stamp(start));
    expect(unbilled?.dataPoints).toHaveLength(bars);
    expect(unbilled?.usageTotal.size).toBe(gb);
  });
});

it("has no week for a home that used nothing", () => {
  const unused = getLast31DaysGraph({ graph: { byHouse: [house("03-02", 0)] } }, TODAY);
  expect(buildInternetUsageWeekFilterData(unused)).toBeUndefined();
});

it("sums today's hours, counts devices without an address as one, and compares with yesterday", () => {
  const mb = (adjustedValue: number) => ({ adjustedValue, unit: "MB" });
  const hours = getNormalizedUsageData({
    dataUsage: {
      dailyUsageData: [
        { ...mb(768), dateTimeStamp: 2 },
        { ...mb(256), dateTimeStamp: 1 },
      ],
      devicesDailyUsageData: [mb(256), mb(256), { ...mb(512), macId: "tv", label: "Den TV" }],
    },
  });
  // The days come newest first with 7 GB on the latest, so yesterday is the 6 GB one. The two
  // entries without an address share one id and make 512 of 1024 MB.
  const week = [7, 6, 5, 4, 3, 2, 1].map((day) => device(`03-0${day}`, day));
  expect(buildInternetUsageTodayFilterData(hours, {}, week)).toMatchObject({
    usageTotal: { size: 1, unitType: "GB" },
    prevUsageTotal: { size: 6 },
    dataPoints: [{ infoText: "256 MB" }, { infoText: "768 MB" }],
    deviceList: [{ deviceId: "unknown-device-id", usagePercentage: 50 }, { name: "Den TV" }],
  });
  // Six days are not a full week, so there is no yesterday to compare with.
  expect(buildInternetUsageTodayFilterData(hours, {}, week.slice(1))?.prevUsageTotal).toBeUndefined();
});

it("shows every bill before the running one", () => {
  // May comes first on purpose, as the builder has to sort. Its period ends on 06-04, which is
  // today and therefore still running, so 1 + 2 + 3 + 4 = 10 remains.
  const billingCycleData = ["05", "01", "02", "03", "04"].map((month) => ({
    value: Number(month),
    timestamp: stamp(`${month}-05`),
  }));
  const bills = buildInternetUsageBillsFilterData(
    previousBills({ billingCycleData, unit: "GB" }, "2027-06-04"),
  );
  expect(bills).toMatchObject({
    usageTotal: { size: 10 },
    startDate: stamp("01-05"),
    endDate: stamp("05-04"),
  });
});
