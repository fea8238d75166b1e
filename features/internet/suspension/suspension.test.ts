/*
 * Checks the date arithmetic, the limits and the overdue text of a suspension. Most cases call the
 * pure helpers directly with fixed dates; the one about the carrier's limits goes through the
 * mocked service and the store, since that is where texts become numbers. Time zone and clock are
 * replaced per test and put back afterwards, so the order of the tests doesn't matter.
 */
import { API_ROUTES } from "@quarvel/core/config/routes";
import { getAppSelector } from "@quarvel/core/store";
import { startAs } from "@quarvel/testing/services";
import { afterEach, expect, it, onTestFinished, vi } from "vitest";
import {
  addDaysForDate,
  calendarMoment,
  formatDateForDisplaying,
  formatDateForServer,
  fromToday,
  restoreDayFor,
  restoreRange,
} from "./dates";
import { getSuspensionReasonsList, selectLimits } from "./state";
import { overdueHtml, type SuspensionRequest } from "./suspension";

// Puts `TZ` back, or the last zone would leak into the tests that follow.
afterEach(() => void vi.unstubAllEnvs());

it.each(["America/Los_Angeles", "Asia/Tokyo"])(
  "sends, shows and notes the day of the customer's calendar in %s",
  (zone) => {
    vi.stubEnv("TZ", zone);
    // Half past midnight and half past eleven at night are the risky hours: in Los Angeles the
    // late one is already the next day in UTC, in Tokyo the early one is still the day before.
    for (const hour of [0, 23]) {
      const moment = new Date(2026, 0, 3, hour, 30);
      expect([formatDateForServer(moment), formatDateForDisplaying(moment)]).toEqual([
        "2026-01-03T00:00:00Z",
        "January 03, 2026",
      ]);
      // Some calendars take the day from the text's date, others from the local one.
      const noted = calendarMoment(moment);
      expect([noted.slice(0, 10), new Date(noted).getDate()]).toEqual(["2026-01-03", 3]);
    }
    // Thirty days from February 15 end on March 17, across the change to daylight time in Los
    // Angeles. The hour stays 23:30, which adding 30 times 24 hours would not give.
    expect(addDaysForDate(30, new Date(2026, 1, 15, 23, 30))).toEqual(new Date(2026, 2, 17, 23, 30));
  },
);

it.each([
  { wished: undefined, restore: 31 },
  { wished: 20, restore: 31 },
  { wished: 45, restore: 45 },
  { wished: 90, restore: 61 },
])("keeps the wished restore day $wished within the limits", ({ wished, restore }) => {
  // Counts days of the year and lets `Date` roll over, so `day(45)` is February 14 and `day(61)`
  // is March 2.
  const day = (ofYear: number) => new Date(2026, 0, ofYear);
  const limits = { latestStart: 30, minDays: 30, maxDays: 60 };
  expect(restoreDayFor(day(1), wished ? day(wished) : undefined, limits)).toEqual(day(restore));
});

it("a suspension lasts as many days as the carrier says, in whatever form, and the usual ones where it says none", async () => {
  // The minimum comes as a text and the maximum not at all. The range then runs from 45 days,
  // February 15, to the usual 180 days, June 30.
  const body = { limits: { minDays: "45" } };
  await startAs("wes", { faults: [{ route: `GET ${API_ROUTES.VELORA.suspensionReasonsList}`, body }] });
  await getSuspensionReasonsList("541210031", new AbortController().signal);
  const range = restoreRange(new Date(2026, 0, 1), getAppSelector(selectLimits));
  expect(range).toEqual({ first: new Date(2026, 1, 15), last: new Date(2026, 5, 30) });
});

it("starts a suspension today whose day has passed while it was reviewed, for as long as the carrier allows", () => {
  vi.useFakeTimers({ now: new Date(2026, 0, 10, 9) });
  onTestFinished(() => void vi.useRealTimers());
  const limits = { latestStart: 30, minDays: 30, maxDays: 60 };
  const request = (start: number, restore: number): SuspensionRequest => ({
    accountNumber: "541210031",
    reasonCode: "Vacation",
    requestedDate: new Date(2026, 0, start, 22).getTime(),
    autoRestoreDate: new Date(2026, 0, restore, 22).getTime(),
  });
  // A start on the current day is left alone, hours included.
  expect(fromToday(request(10, 40), limits)).toEqual(request(10, 40));
  // The start has passed by two days. It moves from January 8 to January 10 and the length of 30
  // days is kept, so the restore day moves to February 9.
  const moved = fromToday(request(8, 38), limits);
  expect([moved.requestedDate, moved.autoRestoreDate].map(formatDateForServer)).toEqual([
    "2026-01-10T00:00:00Z",
    "2026-02-09T00:00:00Z",
  ]);
});

it("puts the amount into the first placeholder as it came", () => {
  // The placeholder appears twice to pin down that just the first is filled, and 12.5 has to stay
  // "$12.5" without a padded zero.
  const overdueAmountSubtitle = "<b>[[balanceQuantity]]</b> [[balanceQuantity]]";
  expect(overdueHtml({ overdueAmountSubtitle, totalPastDueAmount: 12.5 })).toBe(
    "<b>$12.5</b> [[balanceQuantity]]",
  );
});
