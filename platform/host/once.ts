import { HttpFailure } from "@quarvel/platform/http";

/** Fails when no answer comes in time: nobody has said no. */
export function answerWithin<T>(timeoutMs: number, asked: Promise<T>): Promise<T> {
  return new Promise((resolve, reject) => {
    const timer = setTimeout(() => reject(new HttpFailure("timeout")), timeoutMs);
    asked.then(resolve, reject).finally(() => clearTimeout(timer));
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
