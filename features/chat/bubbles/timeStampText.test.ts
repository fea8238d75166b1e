/*
 * Checks how a Date, milliseconds, ISO text and unreadable times are written.
 */
import { expect, it } from "vitest";
import { timeStampText } from "./timeStampText";

// Months count from zero, so 2 is March. Local parts keep the expected hours independent of the
// machine's zone.
it.each([
  [new Date(2027, 2, 7, 0, 5), false, "12:05 AM"],
  [new Date(2027, 2, 7, 13, 7).getTime(), false, "01:07 PM"],
  [new Date(2026, 11, 31, 23, 30).toISOString(), true, "12/31 11:30 PM"],
  ["soon", false, undefined],
  [undefined, false, undefined],
])("%s, from the history: %s, reads %s", (timestamp, isChatHistory, written) => {
  expect(timeStampText(timestamp, isChatHistory)).toBe(written);
});
