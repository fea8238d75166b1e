import { logger } from "@quarvel/core/logger";
import { duringSession, onSessionEnd } from "@quarvel/core/session";
import { useIsMounted } from "@quarvel/core/utils/hooks";
import { type ServiceResult, until } from "@quarvel/core/utils/pure";
import { useCallback, useEffect, useLayoutEffect, useRef, useState } from "react";

export type SendState = "idle" | "sending" | "failed";

/** `onSent` and `onFailed` run only while the screen is open: what a change brings about belongs into the change. */
export interface SendOptions<Payload, Failure> {
  onSent?: (payload: Payload) => void;
  onFailed?: (error: Failure) => void;
  /** Says that it failed, also to whoever has left the screen, and relies on the change. */
  tellFailure?: (error: Failure) => void;
  /** For a screen that closes on success: it stays "sending" until `reset`, so that a press on the way out is dead. */
  isFinal?: boolean;
}

interface Progress<Failure> {
  state: SendState;
  error?: Failure;
}

const IDLE = { state: "idle" } as const;

/**
 * For every button or swipe that changes something: however often `send` is called, one change is under way at a
 * time. `send` is always the same function and sends the values of the latest drawing, so a header may hold it.
 */
export function useSend<Args extends unknown[], Payload, Failure = Error>(
  change: (...args: Args) => Promise<ServiceResult<Payload, Failure>>,
  options: SendOptions<NoInfer<Payload>, NoInfer<Failure>> = {},
) {
  const [{ state, error }, setProgress] = useState<Progress<Failure>>(IDLE);
  // Not in the state: two presses can come before the next drawing.
  const lock = useRef<"open" | "sending" | "sent">("open");
  const latest = useRef({ change, options });
  // Before any effect of a child, which may send.
  useLayoutEffect(() => {
    latest.current = { change, options };
  });
  const isMounted = useIsMounted();

  const unlock = useCallback(() => {
    lock.current = "open";
    setProgress(IDLE);
  }, []);
  useEffect(() => onSessionEnd(unlock), [unlock]);

  const send = useCallback(
    async (...args: Args): Promise<void> => {
      if (lock.current !== "open" || !isMounted.current) return;
      lock.current = "sending";
      setProgress({ state: "sending" });
      const { change } = latest.current;
      const [failure, payload] = await duringSession(outcomeOf(async () => change(...args)));
      if (failure) latest.current.options.tellFailure?.(failure);
      const { onSent, onFailed, isFinal } = isMounted.current ? latest.current.options : {};
      if (failure) {
        lock.current = "open";
        setProgress({ state: "failed", error: failure });
        return onFailed?.(failure);
      }
      if (isFinal) lock.current = "sent";
      else unlock();
      onSent?.(payload as Payload);
    },
    [unlock, isMounted],
  );

  /** Forgets a failure or a final success. A change that is under way keeps its lock. */
  const reset = useCallback(() => {
    if (lock.current !== "sending") unlock();
  }, [unlock]);

  return { send, state, isSending: state === "sending", error, reset };
}

/** A change that throws has failed; its button must not stay locked. */
async function outcomeOf<Payload, Failure>(
  change: () => Promise<ServiceResult<Payload, Failure>>,
): Promise<ServiceResult<Payload, Failure>> {
  const [thrown, outcome] = await until<ServiceResult<Payload, Failure>, Failure>(change());
  if (outcome) return outcome;
  logger.error("A change ended with an error", thrown);
  return [thrown as Failure, undefined];
}
