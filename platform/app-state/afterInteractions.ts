/** Runs the task once animations and touches have ended. */
export function afterInteractions(task: () => void): { cancel(): void } {
  if (typeof requestIdleCallback !== "function") {
    const timer = setTimeout(task, 0);
    return { cancel: () => clearTimeout(timer) };
  }
  const handle = requestIdleCallback(() => task(), { timeout: 1000 });
  return { cancel: () => cancelIdleCallback(handle) };
}
