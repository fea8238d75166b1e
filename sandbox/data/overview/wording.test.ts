/*
 * Checks that monthAndDay shows a moment by the caller's time zone but leaves a calendar day as it
 * is.
 */
import { expect, it } from "vitest";
import { monthAndDay } from "./wording";

/**
 * Still 9 March, 21:00, in Chicago, but already noon on 10 March in Tokyo.
 */
const evening = Date.parse("2027-03-10T03:00:00Z");

it.each([
  { what: "a moment", zone: "America/Chicago", day: evening, shown: "Mar 9" },
  { what: "a moment", zone: "Asia/Tokyo", day: evening, shown: "Mar 10" },
  { what: "a calendar day", zone: "America/Chicago", day: "2027-03-10", shown: "Mar 10" },
])("$what reads $shown in $zone", ({ zone, day, shown }) => {
  // Month and day are joined by a no-break space, so that a line never splits between them.
  expect(monthAndDay({ language: "en", headers: { "native-tz": zone } }, day)).toBe(
    shown.replace(" ", "\u00a0"),
  );
});
