/*
 * Shows the calendar sheet with a band already picked, by clicking two days on the web after it
 * has mounted. Elsewhere the sheet stays without a picked day.
 */
import { isWeb } from "@quarvel/platform/device";
import { useEffect } from "react";
import { SafeAreaProvider } from "react-native-safe-area-context";
import { CalendarModal } from "./CalendarModal";

const METRICS = {
  frame: { x: 0, y: 0, width: 390, height: 844 },
  insets: { top: 47, left: 0, right: 0, bottom: 34 },
};

/** Picks a band of days, as a customer would. */
function usePresses(days: string[]) {
  useEffect(() => {
    if (!isWeb) return;
    // The clicks come 100 ms apart because the calendar adds a press to the range it last
    // rendered.
    const timers = days.map((day, index) =>
      setTimeout(() => {
        document.querySelector<HTMLElement>(`[aria-label*="${day}"]`)?.click();
      }, 100 * index),
    );
    return () => timers.forEach(clearTimeout);
  }, [days]);
}

/**
 * Kept outside the component so that the effect sees the same array on each render and does not
 * click again.
 */
const BAND = ["July 14,", "July 23,"];

export default function CalendarSheet() {
  usePresses(BAND);
  return (
    <SafeAreaProvider initialMetrics={METRICS}>
      <CalendarModal
        isVisible
        title="Pause service"
        minDate={new Date(2026, 6, 8)}
        maxDate={new Date(2026, 8, 8)}
        linkText="What happens while it is paused?"
        onCancel={() => {}}
        onSave={() => {}}
      />
    </SafeAreaProvider>
  );
}
