/*
 * Delays a call until a value has stayed unchanged for 700 ms.
 */
import { useEffect, useEffectEvent } from "react";

const DEBOUNCE_WAIT_TIME = 700;

/** Runs once a typed value has rested. */
export function useAfterPause(value: string | undefined, run: (value: string) => void): void {
  // Keeps run out of the dependencies, so a new callback does not restart the wait.
  const runLatest = useEffectEvent(run);
  useEffect(() => {
    if (value === undefined) return;
    const timer = setTimeout(() => runLatest(value), DEBOUNCE_WAIT_TIME);
    return () => clearTimeout(timer);
  }, [value]);
}
