/** A busy app, or a browser that has just scrolled, may not be idle for long: the customer's press has to show. */
const LONGEST_WAIT_MS = 300;

/** Runs the task once animations and touches have ended. */
export function afterInteractions(task: () => void): { cancel(): void } {
  if (typeof requestIdleCallback !== "function") {
    const timer = setTimeout(task, 0);
    return { cancel: () => clearTimeout(timer) };
  }
  const handle = requestIdleCallback(() => task(), { timeout: LONGEST_WAIT_MS });
  return { cancel: () => cancelIdleCallback(handle) };
}
