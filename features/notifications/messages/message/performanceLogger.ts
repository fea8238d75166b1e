/*
 * Times named events from a start call to a log call and writes both moments to the log, holding
 * the running ones in one map for the whole module.
 */
import { logger } from "@quarvel/core/logger";
import { getSecondsFromStartTime } from "@quarvel/core/utils/pure";

export const PerformanceLoggerEvents = { OPEN_EMAIL_WEBVIEW: "OPEN_EMAIL_WEBVIEW" } as const;
type EventName = keyof typeof PerformanceLoggerEvents;

/**
 * Keyed by the event alone, so a second start of the same event replaces the time and id of the
 * first.
 */
const running = new Map<EventName, { startMs: number; id: string }>();

export function performanceLoggerStart(event: EventName, id: string): void {
  running.set(event, { startMs: Date.now(), id });
  logger.info(`[PERF_LOG][${event}][STARTED], id=${id}`);
}

export function performanceLoggerLog(event: EventName): void {
  const measurement = running.get(event);
  if (!measurement) return;
  running.delete(event);
  const seconds = getSecondsFromStartTime(measurement.startMs).toFixed(3);
  logger.info(`[PERF_LOG][${event}][COMPLETED], id=${measurement.id}, total=${seconds} seconds`);
}
