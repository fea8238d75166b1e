import { Tempo, TimeInMs } from "@quarvel/core/utils/pure";
import type { MotionEvent } from "../smartHome";

/** How a range is cut into the graph's points; the last one is still running. */
const POINTS = {
  day: { unit: "hour", count: 24, labelEvery: 6, format: "h A" },
  week: { unit: "day", count: 7, labelEvery: 1, format: "ddd" },
} as const;

export type MotionRange = keyof typeof POINTS;

function startsOf(range: MotionRange, now: number) {
  const { unit, count } = POINTS[range];
  const running = Tempo(now).startOf(unit);
  return Array.from({ length: count }, (_, index) => running.subtract(count - 1 - index, unit));
}

/** Newest first; with a MAC address only that device's. */
export function eventsIn(
  events: MotionEvent[],
  range: MotionRange,
  now: number,
  macId?: string,
): MotionEvent[] {
  const from = startsOf(range, now)[0]?.valueOf() ?? 0;
  return events
    .filter((event) => event.at >= from && (!macId || event.macId === macId))
    .sort((a, b) => b.at - a.at);
}

/** By calendar day, in the order of the events. */
export function groupedByDay(events: MotionEvent[]): [day: string, events: MotionEvent[]][] {
  const days = new Map<string, MotionEvent[]>();
  for (const event of events) {
    const day = Tempo.localDay(event.at);
    days.set(day, [...(days.get(day) ?? []), event]);
  }
  return [...days];
}

/** The minutes of motion in each hour or day of the range. */
export function motionPoints(events: MotionEvent[], range: MotionRange, now: number, language: string) {
  const { unit, labelEvery, format } = POINTS[range];
  return startsOf(range, now).map((start, index) => {
    const seconds = events.reduce(
      (sum, event) => sum + (start.isSame(event.at, unit) ? event.seconds : 0),
      0,
    );
    const isLabelled = index % labelEvery === Math.floor(labelEvery / 2);
    return {
      value: Math.round(seconds / 6) / 10,
      label: isLabelled ? start.locale(language).format(format) : "",
    };
  });
}

export const isUnderWay = ({ at, seconds }: MotionEvent, now: number) => at + seconds * TimeInMs.SECOND > now;
