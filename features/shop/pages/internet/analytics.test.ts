/*
 * Checks which reports an event code leads to, and in which order. The spies and the page-load
 * callback write into one list, which is compared as a whole, so an extra report fails the test
 * too.
 */
import { AnalyticsManager } from "@quarvel/core/analytics";
import { expect, it, vi } from "vitest";
import { sendContentCardAnalytics } from "./analytics";

it.each([
  { eventCode: "myQuarvel_Check_Avail_Submit", isError: false, sent: ["form 0 1", "page load"] },
  { eventCode: "myQuarvel_System_Check_Avail_Response", isError: true, sent: ["system -1 0"] },
  { eventCode: "myQuarvel_Something_Else", isError: false, sent: [] },
])("reports $eventCode as $sent", ({ eventCode, isError, sent }) => {
  const reports: string[] = [];
  // Makes one line of a report, its kind, status code and success flag: a successful form response
  // becomes "form 0 1". `void` drops the number that `push` returns.
  const note = (kind: string) => (event?: { statusCode?: unknown; successFlag?: unknown } | null) =>
    void reports.push(`${kind} ${event?.statusCode} ${event?.successFlag}`);
  // Set anew for each case, because `note` writes into the list of its own case.
  vi.spyOn(AnalyticsManager, "sendRNFormResponse").mockImplementation(note("form"));
  vi.spyOn(AnalyticsManager, "sendRNSystemEvent").mockImplementation(note("system"));
  const submitEventData = {
    linkName: "Check",
    linkPosition: "Body",
    linkDestinationUrl: "/shop",
    optionalData: { eventCode },
  };

  sendContentCardAnalytics({ shopInternetAnalyticsData: { submitEventData } }, isError, () =>
    reports.push("page load"),
  );
  expect(reports).toEqual(sent);
});
