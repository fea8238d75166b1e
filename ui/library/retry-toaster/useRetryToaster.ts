import { useIsMounted, useSafeTimeout } from "@quarvel/core/utils/hooks";
import { useRef, useState } from "react";

interface RetryToasterCallbacks {
  /** It failed and may be tried again. */
  warningToast: () => void;
  /** It failed for the last time. */
  failureToast: () => void;
  /** The attempt is over, however it ended. */
  finishedCallback: () => void;
  successToast?: () => void;
}

const ATTEMPTS = 3;
const FAILURE_DELAY_MS = 800;

/**
 * Runs an action that may be tried again a few times, and says which toast is due after each attempt.
 * Every attempt counts; with `countFailuresOnly` only failures in a row do.
 */
export function useRetryToaster<Result = unknown>(
  callbacks: RetryToasterCallbacks,
  maxAttempts = ATTEMPTS,
  failureDelayMs = FAILURE_DELAY_MS,
  countFailuresOnly = false,
) {
  const limit = maxAttempts || ATTEMPTS;
  /** What the last attempt resolved or rejected with; null while one runs. */
  const [res, setRes] = useState<Result | unknown>();
  const attempts = useRef(0);
  const isRunning = useRef(false);
  const isMounted = useIsMounted();
  const { setSafeTimeout } = useSafeTimeout();

  // The screen may have drawn again, with other callbacks, before the answer comes.
  const latest = useRef(callbacks);
  latest.current = callbacks;

  async function attempt(action: () => Promise<Result>) {
    isRunning.current = true;
    if (!countFailuresOnly) attempts.current += 1;
    setRes(null);
    const { outcome, hasFailed } = await settle(action);
    if (countFailuresOnly) attempts.current = hasFailed ? attempts.current + 1 : 0;
    isRunning.current = false;
    if (!isMounted.current) return;

    setRes(outcome);
    const { warningToast, failureToast, successToast, finishedCallback } = latest.current;
    if (!hasFailed) successToast?.();
    else if (attempts.current < limit) warningToast();
    else failureToast();
    finishedCallback();
  }

  function onPress(action: () => Promise<Result>): void {
    if (isRunning.current) return;
    if (attempts.current < limit) {
      attempt(action);
      return;
    }
    latest.current.finishedCallback();
    setSafeTimeout(() => latest.current.failureToast(), failureDelayMs || FAILURE_DELAY_MS);
  }

  return { res, onPress };
}

/** An action fails by rejecting, with whatever value, or by resolving to an error. */
async function settle<Result>(action: () => Promise<Result>) {
  try {
    const outcome = await action();
    return { outcome, hasFailed: outcome instanceof Error };
  } catch (outcome) {
    return { outcome, hasFailed: true };
  }
}
