/*
 * Checks that the internet card's total follows the home's adjusted amount, whatever download and
 * upload say.
 */
import { buildInternetUsageWeekFilterData } from "@quarvel/features/usage/calculations";
import { expect, it } from "vitest";
import { widgetFigures } from "./widgetFigures";

const GB = 1024 ** 3;

it.each([
  { when: "add up to more", directions: { download: 4 * GB, upload: GB } },
  { when: "are missing", directions: {} },
])("names the total of the usage screens when download and upload $when", ({ directions }) => {
  // In the first case the directions come to 4 + 1 = 5 GB against an adjusted 3 GB, so summing
  // them would be noticed.
  const byHouse = [{ date: Date.parse("2027-03-14"), adjustedValue: 3 * GB, ...directions }];
  const home = buildInternetUsageWeekFilterData({ byHouse, byDevice: {} });
  expect(widgetFigures("internet", { home }, { summary: "{NN} GB, {date}" })?.summary).toBe(
    "3 GB, Mar 14 - Mar 14",
  );
});
