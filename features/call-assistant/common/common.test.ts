/*
 * Checks the shared helpers of the call assistant: elapsed times, the history window, outcome
 * records and the actions read from an error.
 */
import { NotMade } from "@quarvel/core/network";
import { expect, it } from "vitest";
import { buildPersonalAssistantFormResponseAnalytics } from "./analytics";
import { errorActionsOf } from "./errorActions";
import { getBeforeAndAfterTime, getElapsedTime } from "./times";

const START = "2027-03-10T09:00:00.000Z";

// The cases cover rounding down (42.9 seconds read 0:42), the step to hours (3727 seconds are
// 1:02:07) and an end before the start, which is held at 0:00.
it.each([
  { end: "2027-03-10T09:00:42.900Z", elapsed: "0:42" },
  { end: "2027-03-10T09:12:07.000Z", elapsed: "12:07" },
  { end: "2027-03-10T10:02:07.000Z", elapsed: "1:02:07" },
  { end: "2027-03-10T08:59:00.000Z", elapsed: "0:00" },
])("until $end it takes $elapsed", ({ end, elapsed }) => {
  expect(getElapsedTime(START, end)).toBe(elapsed);
});

it("the last 30 days end now", () => {
  const { startedAfter, startedBefore } = getBeforeAndAfterTime(30);
  // Exact, because both ends come from one reading of the clock.
  expect(Date.parse(startedBefore) - Date.parse(startedAfter)).toBe(30 * 86_400_000);
  // The clock is read again here, so a few seconds of difference are allowed.
  expect(Math.abs(Date.parse(startedBefore) - Date.now())).toBeLessThan(5000);
});

it("an outcome has the template's link, and the status of its failure", () => {
  const analyticsData = { linkName: "Accept", eventCode: "Accept_Submit" };
  const link = { linkName: "Accept", linkPosition: "", linkDestinationUrl: "" };
  const outcome = buildPersonalAssistantFormResponseAnalytics;
  expect(outcome({ isSuccess: true, analyticsData })).toEqual({
    ...link,
    statusCode: "0",
    successFlag: 1,
    eventCode: "Accept_Submit",
  });
  // An event code of its own goes before the template's, and the numeric status turns into a
  // string.
  expect(outcome({ isSuccess: false, analyticsData, error: { status: 500 }, eventCode: "Own" })).toEqual({
    ...link,
    statusCode: "500",
    successFlag: 0,
    eventCode: "Own",
  });
});

// An empty list must stay apart from undefined: failureToast reads both alike, but errorActionsOf
// promises the difference to its callers.
it.each([
  { error: { status: 503, data: "Bad gateway" }, actions: undefined },
  { error: { status: 409, data: { actions: [] } }, actions: [] },
  { error: new NotMade({ status: 503, data: { actions: [] } }), actions: [] },
  { error: new Error("Lost"), actions: undefined },
])("of $error the customer reads $actions", ({ error, actions }) => {
  expect(errorActionsOf(error)).toEqual(actions);
});
