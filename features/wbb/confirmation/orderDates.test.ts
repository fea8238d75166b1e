import { afterAll, beforeAll, expect, it } from "vitest";
import { getDeliveryDay } from "./orderDates";

const before = process.env.TZ;
beforeAll(() => {
  process.env.TZ = "America/Chicago";
});
afterAll(() => {
  process.env.TZ = before;
});

it.each([
  "2026-12-31",
  "2026-12-31T00:00:00Z",
  "2026-12-31T20:00:00-06:00",
  "2026-12-31T00:00:00+09:00",
  "12/31/2026 8:00 PM -06:00",
  "Dec 31, 2026, 8:00 PM",
])("%s is the day on which it arrives", (day) => {
  expect(getDeliveryDay(day)).toBe("Thu, Dec 31");
});
