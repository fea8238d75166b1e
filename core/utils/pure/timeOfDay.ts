/** Minutes since midnight of "9:30pm", "9:30 PM", "9:30 p.m." or "21:30"; nothing for what is no time. */
export function parseMinuteOfDay(text: string): number | undefined {
  const [, hour, minute, half] = /^(\d{1,2}):([0-5]\d)\s*(?:([ap])\.?\s*m\.?)?$/i.exec(text.trim()) ?? [];
  if (!hour || Number(hour) > (half ? 12 : 23)) return undefined;
  const hours = half ? (Number(hour) % 12) + (half.toLowerCase() === "p" ? 12 : 0) : Number(hour);
  return hours * 60 + Number(minute);
}

export const PartOfDay = {
  MORNING: "morning",
  AFTERNOON: "afternoon",
  EVENING: "evening",
  NIGHT: "night",
} as const;
export type PartOfDay = (typeof PartOfDay)[keyof typeof PartOfDay];

/** For an hour of the clock, 0 to 23. */
export function partOfDay(hour: number): PartOfDay {
  if (hour < 5 || hour >= 21) return PartOfDay.NIGHT;
  if (hour < 12) return PartOfDay.MORNING;
  return hour < 17 ? PartOfDay.AFTERNOON : PartOfDay.EVENING;
}
