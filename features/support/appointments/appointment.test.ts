import { expect, it } from "vitest";
import { hasMoved } from "./appointment";

const at = (startDate: string) => ({ calendarEvent: { title: "Visit", startDate } });

it.each([
  { when: "comes on another day", now: at("2027-01-05T14:00:00Z"), moved: true },
  { when: "has its time written in another zone", now: at("2027-01-04T08:00:00-06:00"), moved: false },
  { when: "no longer tells its time", now: {}, moved: undefined },
])("a visit that $when has moved: $moved", ({ now, moved }) => {
  expect(hasMoved(now, at("2027-01-04T14:00:00.000Z"))).toBe(moved);
});
