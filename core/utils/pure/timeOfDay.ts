/** Minutes since midnight of "9:30pm", "9:30 PM", "9:30 p.m." or "21:30"; nothing for what is no time. */
export function parseMinuteOfDay(text: string): number | undefined {
  const [, hour, minute, half] = /^(\d{1,2}):([0-5]\d)\s*(?:([ap])\.?\s*m\.?)?$/i.exec(text.trim()) ?? [];
  if (!hour || Number(hour) > (half ? 12 : 23)) return undefined;
  const hours = half ? (Number(hour) % 12) + (half.toLowerCase() === "p" ? 12 : 0) : Number(hour);
  return hours * 60 + Number(minute);
}
