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
