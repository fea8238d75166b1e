import type { SendState } from "@quarvel/core/sending";
import type { ServiceResult } from "@quarvel/core/utils/pure";
import { type Dispatch, type SetStateAction, useCallback, useState, useSyncExternalStore } from "react";
import { duringChat, onChatOver } from "./lifetime";

const memory = new Map<string, unknown>();
const listeners = new Set<() => void>();

onChatOver(() => memory.clear());

function subscribe(listener: () => void) {
  listeners.add(listener);
  return () => void listeners.delete(listener);
}

function tellListeners() {
  for (const listener of listeners) listener();
}

const recall = <Value>(id: string, first: Value) => (memory.has(id) ? (memory.get(id) as Value) : first);

/** Like `useState`, but it outlasts a row that scrolls away and a closed chat. It stands in no store. */
export function useCardMemory<Value>(
  id: string,
  initial: Value | (() => Value),
): [Value, Dispatch<SetStateAction<Value>>] {
  const [first] = useState(initial);
  const remember = useCallback(
    (next: SetStateAction<Value>) => {
      memory.set(id, next instanceof Function ? next(recall(id, first)) : next);
      tellListeners();
    },
    [id, first],
  );
  return [useSyncExternalStore(subscribe, () => recall(id, first)), remember];
}

export function forgetCardMemory(id: string) {
  if (memory.delete(id)) tellListeners();
}

interface Progress {
  state: SendState;
  error?: Error;
}

const IDLE: Progress = { state: "idle" };

/**
 * Sends what `useCardMemory` keeps, once. The filled form comes back with its row or with the chat, so its lock does
 * too: a payment that is still under way is not made again. `isFinal` means the same as for `useSend`.
 */
export function useCardSend<Args extends unknown[]>(
  cardId: string,
  change: (...args: Args) => Promise<ServiceResult<unknown>>,
  { isFinal = false } = {},
) {
  const id = `${cardId}:sending`;
  const [{ state, error }, setProgress] = useCardMemory(id, IDLE);

  async function send(...args: Args): Promise<void> {
    if (recall(id, IDLE).state === "sending") return;
    setProgress({ state: "sending" });
    const [failure] = await duringChat(change(...args));
    if (failure) setProgress({ state: "failed", error: failure });
    else if (!isFinal) setProgress(IDLE);
  }

  return { send, state, isSending: state === "sending", error };
}
