import { watchCover } from "@quarvel/platform/app-state";
import { HttpFailure } from "@quarvel/platform/http";

/** Fails when no answer comes in time: nobody has said no. */
export function answerWithin<T>(timeoutMs: number, asked: Promise<T>): Promise<T> {
  return new Promise((resolve, reject) => {
    const timer = setTimeout(() => reject(new HttpFailure("timeout")), timeoutMs);
    asked.then(resolve, reject).finally(() => clearTimeout(timer));
  });
}

const STEP_MS = 250;
const LONGEST_QUESTION_MS = 60_000;

/**
 * The same, where the phone may ask for a fingerprint or a PIN first: while that lies over the app, the time doesn't count,
 * for a minute at most.
 */
export function answerWithinSight<T>(timeoutMs: number, asked: Promise<T>): Promise<T> {
  const cover = watchCover();
  let [leftMs, coveredMs] = [timeoutMs, 0];
  return new Promise((resolve, reject) => {
    const clock = setInterval(() => {
      if (cover.isCovered() && coveredMs < LONGEST_QUESTION_MS) coveredMs += STEP_MS;
      else leftMs -= STEP_MS;
      if (leftMs > 0) return;
      stop();
      reject(new HttpFailure("timeout"));
    }, STEP_MS);
    function stop() {
      clearInterval(clock);
      cover.stop();
    }
    asked.then(resolve, reject).finally(stop);
  });
}

/** Hands on the first answer alone, and the fallback when none comes in time or the asking fails. */
export function answerOnce<T>(asked: Promise<T>, timeoutMs: number, fallback: T, done: (answer: T) => void) {
  const timer = setTimeout(() => settle(fallback), timeoutMs);
  let isSettled = false;
  function settle(answer: T) {
    if (isSettled) return;
    isSettled = true;
    clearTimeout(timer);
    done(answer);
  }
  asked.then(settle, () => settle(fallback));
}
