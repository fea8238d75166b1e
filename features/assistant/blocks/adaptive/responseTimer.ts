interface ResponseTimer {
  isLastItem: boolean;
  hasAdaptiveCard: boolean;
  /** Seconds. */
  responseTimer?: number | string;
  onAddLoading: () => void;
  onRemoveLoading: () => void;
  onTriggerRequest: () => void;
}

/** Waits as long as the last answer asks, then asks again. A wait that is cut short leaves nothing and sends nothing. */
export function setupAdaptiveCardResponseTimer(timer: ResponseTimer): () => void {
  const waitMs = Number(timer.responseTimer) * 1000;
  let isWaiting = timer.isLastItem && timer.hasAdaptiveCard && Number.isFinite(waitMs) && waitMs > 0;
  if (!isWaiting) return () => {};

  function stop() {
    if (!isWaiting) return;
    isWaiting = false;
    clearTimeout(timeout);
    timer.onRemoveLoading();
  }

  timer.onAddLoading();
  const timeout = setTimeout(() => {
    stop();
    timer.onTriggerRequest();
  }, waitMs);
  return stop;
}
