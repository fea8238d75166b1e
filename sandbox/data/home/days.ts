type Language = "en" | "es";

export function daysFromNow(days: number): Date {
  const date = new Date();
  date.setDate(date.getDate() + days);
  return date;
}

/** "Jul 16" */
export const shortDay = (date: Date, language: Language) =>
  date.toLocaleDateString(language === "es" ? "es-US" : "en-US", { month: "short", day: "numeric" });
