import { useSyncExternalStore } from "react";
import type { ScreenEntry } from "./screenEntry";

interface ScreenRegistry<Entry extends ScreenEntry = ScreenEntry> {
  /** Adds screens in the order given. An entry that is already there is not added twice. */
  add(...entries: Entry[]): void;
  get(): readonly Entry[];
  /** The screens so far; draws again when more are added. */
  use(): readonly Entry[];
}

export function createScreenRegistry<Entry extends ScreenEntry = ScreenEntry>(
  initial: readonly Entry[] = [],
): ScreenRegistry<Entry> {
  let entries = initial;
  const listeners = new Set<() => void>();

  const get = () => entries;
  const subscribe = (listener: () => void) => {
    listeners.add(listener);
    return () => listeners.delete(listener);
  };

  return {
    add(...added) {
      entries = [...new Set([...entries, ...added])];
      for (const listener of listeners) listener();
    },
    get,
    use: () => useSyncExternalStore(subscribe, get, get),
  };
}
