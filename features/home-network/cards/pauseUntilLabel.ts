/** "Paused until 9:05 PM", for a pause that ends today or tomorrow. In the templates "[X]" stands for the time. */
export function formatPauseUntilLabel(
  pausedUntil: number | undefined,
  pausedLabel = "",
  todayTemplate?: string,
  tomorrowTemplate?: string,
  now = Date.now(),
): string {
  if (!pausedUntil || !todayTemplate || !tomorrowTemplate) return pausedLabel;
  const end = new Date(pausedUntil);
  const endsInDays = (days: number) => {
    const day = new Date(now);
    day.setDate(day.getDate() + days);
    return day.toDateString() === end.toDateString();
  };
  const [hours, minutes] = [end.getHours(), String(end.getMinutes()).padStart(2, "0")];
  const time = `${hours % 12 || 12}:${minutes} ${hours < 12 ? "AM" : "PM"}`;
  if (endsInDays(0)) return todayTemplate.replace("[X]", time);
  return endsInDays(1) ? tomorrowTemplate.replace("[X]", time) : pausedLabel;
}
