import { Tempo, TimeInMs } from "@quarvel/core/utils/pure";
import type { CallsWindow } from "@quarvel/features/call-assistant/names";

export const DAYS_IN_HISTORY = 30;

/** The last days up to this moment. */
export function getBeforeAndAfterTime(days: number): CallsWindow {
  const now = Date.now();
  return {
    startedAfter: new Date(now - days * TimeInMs.DAY).toISOString(),
    startedBefore: new Date(now).toISOString(),
  };
}

/** "0:42", and "1:02:07" once it takes hours. Without an end it is the time until now. */
export function getElapsedTime(startTime: string, endTime?: string): string {
  const end = endTime ? Tempo.timeOf(endTime) : Date.now();
  const seconds = Math.max(0, Math.floor((end - Tempo.timeOf(startTime)) / TimeInMs.SECOND));
  const twoDigits = (value: number) => String(value).padStart(2, "0");
  const [hours, minutes] = [Math.floor(seconds / 3600), Math.floor(seconds / 60) % 60];
  const rest = twoDigits(seconds % 60);
  return hours > 0 ? `${hours}:${twoDigits(minutes)}:${rest}` : `${minutes}:${rest}`;
}
