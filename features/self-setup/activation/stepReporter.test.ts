/*
 * Checks when analytics entries go out and with which outcome, by spying on the manager that would
 * send them.
 */
import { AnalyticsManager } from "@quarvel/core/analytics";
import { afterEach, expect, it, vi } from "vitest";
import { createStepReporter } from "./stepReporter";

// Without this the next row would go on counting the page loads of the row before.
afterEach(() => void vi.restoreAllMocks());

it("holds one form response back for its outcome, and sends every other at once", () => {
  const sent = vi.spyOn(AnalyticsManager, "sendRNFormResponse").mockImplementation(() => {});
  const form = (data: Record<string, string>) => ({ type: "formResponse", data });
  const analytics = {
    leaving: form({ linkName: "leaving", linkDestinationUrl: "/support" }),
    first: form({ linkName: "first" }),
    second: form({ linkName: "second" }),
  };
  const reporter = createStepReporter(undefined);
  // "leaving" names a destination and goes out at once; "first" is held; "second" finds that place
  // taken and goes out too; "unknown" has no entry and sends nothing.
  for (const key of ["leaving", "first", "second", "unknown"]) reporter.reportPress({ analytics }, key);
  reporter.reportOutcome(true);
  // Sends nothing more, as the first outcome has emptied the place.
  reporter.reportOutcome(false);
  expect(sent.mock.calls.map(([event]) => [event?.linkName, event?.statusCode])).toEqual([
    ["leaving", "0"],
    ["second", "0"],
    ["first", "-1"],
  ]);
});

// Only the last id is remembered, so "cable" counts again after "serial".
it.each([
  { ids: ["cable", "cable"], times: 1 },
  { ids: ["cable", "serial", "cable"], times: 3 },
  { ids: [undefined, undefined], times: 2 },
])("the cards $ids report $times page loads", ({ ids, times }) => {
  const sent = vi.spyOn(AnalyticsManager, "sendRNPageLoad").mockImplementation(() => {});
  const analytics = { pageLoad: { type: "pageLoad", data: { friendlyPageName: "Step" } } };
  const reporter = createStepReporter("GATEWAY");
  for (const id of ids) reporter.reportPageLoad({ adaptiveCard: { type: "AdaptiveCard", id }, analytics });
  expect(sent).toHaveBeenCalledTimes(times);
});
