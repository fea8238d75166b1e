import { sessionTimeout } from "@quarvel/core/session";
import type { PageTreeCardAction } from "@quarvel/core/types";

/** Lets a card's actions run when their options say: a delay comes before a debounce, a debounce before a throttle. */
export function createActionTimer() {
  const pending = new Map<string, () => void>();
  const lastRuns = new Map<string, number>();

  return ({ action, options = {} }: PageTreeCardAction, run: () => void): void => {
    const [delay, debounce, throttle] = [options.delay, options.debounce, options.throttle].map(Number);

    if (delay > 0) {
      sessionTimeout(run, delay);
    } else if (debounce > 0) {
      pending.get(action)?.();
      pending.set(action, sessionTimeout(run, debounce));
    } else if (throttle > 0) {
      const now = Date.now();
      if (now - (lastRuns.get(action) ?? Number.NEGATIVE_INFINITY) < throttle) return;
      lastRuns.set(action, now);
      run();
    } else {
      run();
    }
  };
}
