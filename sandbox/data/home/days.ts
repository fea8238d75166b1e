/*
 * Formats a date as short month and day, in the runtime's time zone.
 */
import type { Language } from "../../frame/language";

const localeOf = (language: Language) => (language === "es" ? "es-US" : "en-US");

/** "Jul 16" */
export const shortDay = (date: Date, language: Language) =>
  date.toLocaleDateString(localeOf(language), { month: "short", day: "numeric" });
