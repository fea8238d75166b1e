/*
 * Checks that both languages name the trial's length exactly twice, with the number of days that
 * was passed in.
 */
import { expect, it } from "vitest";
import { trialContents } from "./trialContents";

it.each([true, false])("speaks of as many days as the carrier gives, in Spanish: %s", (isSpanish) => {
  // Searching the whole feed as one string finds a number of days on whichever page it stands.
  const words = JSON.stringify(trialContents({ isSpanish, isNewer: true, days: 14 }));
  expect(words.match(/\d+ (days|días)/g)).toEqual(
    ["14", "14"].map((days) => `${days} ${isSpanish ? "días" : "days"}`),
  );
});
