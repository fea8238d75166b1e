import { type Dispatch, type SetStateAction, useCallback, useState, useSyncExternalStore } from "react";
import { onChatOver } from "./lifetime";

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
