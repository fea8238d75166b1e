import type { Schedule } from "@quarvel/features/home-network/names";
import { expect, it } from "vitest";
import { isDuplicateDowntime } from "./schedules";
import { normalizeAmPmString, timeOfDay, timeText } from "./timeTexts";

it.each([
  ["9:30pm", "9:30pm", "9:30 PM"],
  ["9:30 p.m.", "9:30pm", "9:30 PM"],
  ["21:30", "9:30pm", "9:30 PM"],
  ["12:05 AM", "12:05am", "12:05 AM"],
  ["12:30pm", "12:30pm", "12:30 PM"],
])("%s is stored as %s and shown as %s", (given, stored, shown) => {
  expect(timeText(timeOfDay(given))).toBe(stored);
  expect(normalizeAmPmString(given)).toBe(shown);
});

const bedtime: Schedule = { days: ["Mon", "Tue"], startTime: "9:30pm", endTime: "7:00am" };

it.each<{ when: string; change: Partial<Schedule>; is: boolean }>([
  { when: "its days come in another order", change: { days: ["Tue", "Mon"] }, is: true },
  { when: "its start is spelled otherwise", change: { startTime: "9:30 p.m." }, is: true },
  { when: "it starts in the morning", change: { startTime: "9:30am" }, is: false },
  { when: "it has a day more", change: { days: ["Mon", "Tue", "Wed"] }, is: false },
  { when: "it has a day less", change: { days: ["Mon"] }, is: false },
  { when: "it has no end", change: { endTime: undefined }, is: false },
])("a downtime is a duplicate ($is) when $when", ({ change, is }) => {
  expect(isDuplicateDowntime([bedtime], { ...bedtime, ...change })).toBe(is);
});
