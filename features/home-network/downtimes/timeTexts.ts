import { parseMinuteOfDay } from "@quarvel/core/utils/pure";
import type { TimeOfDay } from "@quarvel/platform/time-picker";
import { text } from "./texts";

/** Of "9:30pm", "9:30 PM", "9:30 p.m." or "21:30". What is no time reads as midnight. */
export function timeOfDay(text = ""): TimeOfDay {
  const minute = parseMinuteOfDay(text) ?? 0;
  return { hours: Math.floor(minute / 60), minutes: minute % 60 };
}

/** "9:30pm", as the back end stores it. */
export const timeText = ({ hours, minutes }: TimeOfDay) =>
  `${hours % 12 || 12}:${String(minutes).padStart(2, "0")}${hours < 12 ? "am" : "pm"}`;

/** "9:30 PM", as the customer reads it. What is no time stays as it is. */
export function normalizeAmPmString(text: string): string {
  if (parseMinuteOfDay(text) === undefined) return text;
  return timeText(timeOfDay(text)).replace(/[ap]m$/, (half) => ` ${half.toUpperCase()}`);
}

/** Whether two texts tell the same time of day. A missing time equals none. */
export function compareDowntimeTime(one = "", other = ""): boolean {
  const minute = parseMinuteOfDay(one);
  return minute !== undefined && minute === parseMinuteOfDay(other);
}

/** "4:30 PM" of a moment, by the phone's clock. In Spanish with its article: "las 4:30 PM", but "la 1:05 PM". */
export function clockText(moment: number): string {
  const date = new Date(moment);
  const [hours, minutes] = [date.getHours(), date.getMinutes()];
  const time = normalizeAmPmString(timeText({ hours, minutes }));
  return text(hours % 12 === 1 ? "downtimes.clockAtOne" : "downtimes.clock", { time });
}
