import { Live } from "@quarvel/core/config";
import { logger } from "@quarvel/core/logger";
import { onAppState } from "@quarvel/platform/app-state";

// A session lasts until a customer leaves. A guest who signs in goes on in the one they had.
let current = new AbortController();
const listeners = new Set<(end: SessionEnd) => void>();

export interface SessionEnd {
  /** The customer has asked for it. After any other end they may be back: only what others may not see has to go. */
  isSignOut: boolean;
}

/** Aborted when the customer who is here now leaves. */
export const sessionSignal = (): AbortSignal => current.signal;

/** Calls the listener each time a customer leaves; the answer takes it back. */
export function onSessionEnd(listener: (end: SessionEnd) => void): () => void {
  listeners.add(listener);
  return () => {
    listeners.delete(listener);
  };
}

/** For the login alone. When it returns, the app has forgotten the customer. */
export function endSession(end: SessionEnd = { isSignOut: true }): void {
  const ended = current;
  current = new AbortController();
  ended.abort();
  for (const listener of [...listeners]) {
    try {
      listener(end);
    } catch (error) {
      logger.error("Something of the customer could not be forgotten", error);
    }
  }
}

/**
 * The outcome of `pending`, unless the customer has left by then: then it never settles. A rejection would not do,
 * since callers answer it with a toast or a "failed" in the store, which the next customer would see. So no `finally`
 * runs either: a lock or a shared promise outside components belongs into a `sessionValue`.
 */
export function duringSession<Value>(pending: PromiseLike<Value>, session = sessionSignal()): Promise<Value> {
  return new Promise((resolve, reject) => {
    pending.then(
      (value) => session.aborted || resolve(value),
      (reason) => session.aborted || reject(reason),
    );
  });
}

/** A module's memory of the customer: it begins anew when they leave. Made once, when the module loads. */
export function sessionValue<Value>(first: () => Value): Live<Value> {
  const memory = new Live(first());
  onSessionEnd(() => {
    memory.value = first();
  });
  return memory;
}

/** A timer that outlives screens, but not the session; the answer cancels it. */
export function sessionTimeout(run: () => void, ms: number): () => void {
  const timer = setTimeout(() => {
    stopListening();
    run();
  }, ms);
  const cancel = () => {
    stopListening();
    clearTimeout(timer);
  };
  const stopListening = onSessionEnd(cancel);
  return cancel;
}

const heldBack = new Set<() => Promise<unknown>>();

/**
 * A change that the customer has confirmed and may still undo. It is sent after that time, or before, when they sign
 * out or leave the app, which may never run again. The answer takes it back.
 */
export function holdBack(send: () => Promise<unknown>, ms: number): () => void {
  const takeBack = () => {
    heldBack.delete(sendNow);
    cancelTimer();
    stopWatching();
    stopListening();
  };
  const sendNow = () => {
    takeBack();
    return send();
  };
  const cancelTimer = sessionTimeout(() => void sendNow(), ms);
  const stopWatching = onAppState((state) => {
    if (state === "background") void sendNow();
  });
  // A session that has run out can't send it any more, and whoever signs in next must not.
  const stopListening = onSessionEnd(takeBack);
  heldBack.add(sendNow);
  return takeBack;
}

/** For the login alone, while the back end still knows the customer. */
export const sendHeldBack = () => Promise.allSettled([...heldBack].map((sendNow) => sendNow()));

/** A pause after which nothing goes on if the customer has left. */
export const sessionDelay = (ms: number) => new Promise<void>((resolve) => sessionTimeout(resolve, ms));
