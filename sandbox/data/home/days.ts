type Language = "en" | "es";

export function daysFromNow(days: number): Date {
  const date = new Date();
  date.setDate(date.getDate() + days);
  return date;
}

const localeOf = (language: Language) => (language === "es" ? "es-US" : "en-US");

/** "Jul 16" */
export const shortDay = (date: Date, language: Language) =>
  date.toLocaleDateString(localeOf(language), { month: "short", day: "numeric" });
