import { logger } from "@quarvel/core/logger";
import { onSessionEnd } from "@quarvel/core/session";

export interface PollerOptions<Answer> {
  /** The signal is aborted when the answer is no longer wanted. A failure is logged, and the polling goes on. */
  ask: (signal: AbortSignal) => Promise<Answer>;
  /** May stop the poller. */
  onAnswer: (answer: Answer) => void;
  /** The pause between an answer and the next question. */
  intervalMs: number | (() => number);
  /** Gives up this long after the start. */
  timeoutMs?: number;
  onTimeout?: () => void;
}

export interface Poller {
  /** Asks for the first time after one interval. A running poller runs on as it is. */
  start(): void;
  /** Asks at once, and starts if need be. The answer to a question that is under way is dropped. */
  askNow(): void;
  /** No further question goes out, and no answer arrives. */
  stop(): void;
  readonly isRunning: boolean;
}

/** Asks again and again, one question at a time, until it is stopped, times out or the customer leaves. */
export function createPoller<Answer>(options: PollerOptions<Answer>): Poller {
  let endRun: (() => void) | undefined;
  let question: AbortController | undefined;
  let pause: ReturnType<typeof setTimeout> | undefined;

  function start() {
    if (endRun) return;
    const limit = options.timeoutMs === undefined ? undefined : setTimeout(giveUp, options.timeoutMs);
    const stopListening = onSessionEnd(stop);
    endRun = () => {
      clearTimeout(limit);
      stopListening();
    };
    askLater();
  }

  function stop() {
    endRun?.();
    endRun = undefined;
    dropQuestion();
  }

  function giveUp() {
    stop();
    options.onTimeout?.();
  }

  function dropQuestion() {
    clearTimeout(pause);
    question?.abort();
    question = undefined;
  }

  function askLater() {
    const { intervalMs } = options;
    pause = setTimeout(ask, typeof intervalMs === "function" ? intervalMs() : intervalMs);
  }

  async function ask() {
    dropQuestion();
    question = new AbortController();
    const { signal } = question;
    try {
      const answer = await options.ask(signal);
      if (!signal.aborted) options.onAnswer(answer);
    } catch (error) {
      if (!signal.aborted) logger.warn("A poll failed", error);
    }
    if (!signal.aborted) askLater();
  }

  return {
    start,
    stop,
    askNow() {
      start();
      void ask();
    },
    get isRunning() {
      return endRun !== undefined;
    },
  };
}
