import { onTestFinished, vi } from "vitest";

/** The app lies in the background for a while. */
export function comeBackAfter(minutes: number): void {
  const zero = Date.now() + minutes * 60_000 - performance.now();
  const visibility = vi.spyOn(document, "visibilityState", "get").mockReturnValue("hidden");
  document.dispatchEvent(new Event("visibilitychange"));
  const clock = vi.spyOn(Date, "now").mockImplementation(() => zero + performance.now());
  onTestFinished(() => void clock.mockRestore());
  visibility.mockRestore();
  document.dispatchEvent(new Event("visibilitychange"));
}
