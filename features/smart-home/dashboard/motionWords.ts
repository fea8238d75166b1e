/*
 * Puts a motion event's day, time, length and place into words for the dashboard and the activity
 * page.
 */
import { getCurrentLanguage } from "@quarvel/core/i18n";
import { type CalendarDay, Tempo } from "@quarvel/core/utils/pure";
import { type MotionEvent, type SmartHome, zoneNameOf, zonesOf } from "../smartHome";
import { text } from "../texts";

export function dayLabel(day: CalendarDay, now: number): string {
  const daysAgo = Tempo.daysBetween(day, Tempo.localDay(now));
  // A day later than now also reads as today.
  if (daysAgo <= 0) return text("tessaly.activity.today");
  if (daysAgo === 1) return text("tessaly.activity.yesterday");
  return Tempo(day).locale(getCurrentLanguage()).format("dddd");
}

export const timeText = ({ at }: MotionEvent) => Tempo(at).format("h:mm A");

/**
 * 59 seconds stay seconds; from 60 on minutes are rounded, so 89 give 1 and 90 give 2.
 */
export const durationText = ({ seconds }: MotionEvent) =>
  seconds < 60
    ? text("tessaly.activity.seconds", { count: seconds })
    : text("tessaly.activity.minutes", { count: Math.round(seconds / 60) });

export function zoneText(home: SmartHome, event: MotionEvent): string {
  // The history may name a device that isn't among the zones.
  const device = zonesOf(home).find(({ macId }) => macId === event.macId);
  return device ? zoneNameOf(device) : text("tessaly.zones.noLocation");
}
