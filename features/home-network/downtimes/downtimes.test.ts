import { i18n } from "@quarvel/core/i18n";
import type { Schedule } from "@quarvel/features/home-network/names";
import { expect, it } from "vitest";
import { laidOver } from "./laidOver";
import { isDuplicateDowntime } from "./schedules";
import { clockText, normalizeAmPmString, timeOfDay, timeText } from "./timeTexts";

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

it.each([
  { hours: 13, english: "1:05 PM", spanish: "la 1:05 PM" },
  { hours: 1, english: "1:05 AM", spanish: "la 1:05 AM" },
  { hours: 12, english: "12:05 PM", spanish: "las 12:05 PM" },
])("a sentence says $english, in Spanish $spanish", ({ hours, english, spanish }) => {
  const moment = new Date(2027, 2, 10, hours, 5).getTime();
  i18n.locale = "es";
  expect(clockText(moment)).toBe(spanish);
  i18n.locale = "en";
  expect(clockText(moment)).toBe(english);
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

it.each([
  { wished: ["TV"], elsewhere: ["Console"], saved: ["Console"] },
  { wished: ["TV", "Laptop"], elsewhere: ["TV", "Console"], saved: ["TV", "Console", "Laptop"] },
  { wished: ["Laptop"], elsewhere: ["TV", "Laptop"], saved: ["Laptop"] },
])("$wished in place of the TV, and $elsewhere on another phone, make $saved", (devices) => {
  const { wished, elsewhere, saved } = devices;
  expect(laidOver({ ids: elsewhere }, { ids: ["TV"] }, { ids: wished })).toEqual({ ids: saved });
});
