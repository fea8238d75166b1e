/*
 * Turns the moment a message was sent into text in the current language. Both formatters go
 * through `timeOf` first and answer with an empty string when it finds no time, so callers get a
 * string in either case.
 */
import { isCurrentLanguageSpanish } from "@quarvel/core/i18n";
import { type CalendarDay, Tempo } from "@quarvel/core/utils/pure";
import type { MessageCenterMessage } from "./answers";

type Moment = MessageCenterMessage["sentAt"];

const FORMATS = {
  en: { time: "h:mm\u00a0A", day: "MMM D", dayAndYear: "MMM D, YYYY", whole: "MMMM D, YYYY · h:mm\u00a0A" },
  es: {
    time: "h:mm\u00a0A",
    day: "D MMM",
    dayAndYear: "D MMM YYYY",
    whole: "D [de] MMMM [de] YYYY · h:mm\u00a0A",
  },
};

/** Nothing for a time that is missing or cannot be read. */
export function timeOf(moment: Moment): number | undefined {
  const time = Tempo.timeOf(moment || undefined);
  return Number.isNaN(time) ? undefined : time;
}

function format(time: number, form: keyof typeof FORMATS.en): string {
  const language = isCurrentLanguageSpanish() ? "es" : "en";
  return Tempo(time).locale(language).format(FORMATS[language][form]);
}

/** As short as the day allows: the list's sections say "Today" and "Yesterday" themselves. */
export function formatTimestamp(moment: Moment, today: CalendarDay): string {
  const time = timeOf(moment);
  if (time === undefined) return "";
  const day = Tempo.localDay(time);
  // With today at 10 March, a message from 9 March shows its time and one from 8 March shows "Mar
  // 8". A day later than today, as when the phone's clock is behind, also shows the time.
  if (day >= Tempo.addDays(today, -1)) return format(time, "time");
  return format(time, Tempo(day).isSame(today, "year") ? "day" : "dayAndYear");
}

export function getMessageDateTime(moment: Moment): string {
  const time = timeOf(moment);
  return time === undefined ? "" : format(time, "whole");
}
