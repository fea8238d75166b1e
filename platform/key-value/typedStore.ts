/*
 * Keeps strings, numbers and booleans in a store of plain texts by putting a letter and a colon
 * before each. Reads take the mark off again, and writes and deletions then tell the key's
 * subscribers.
 */
import type { KeyValueStore, StoredValue } from "./types";

/** What lies underneath keeps texts only. */
export interface TextStore {
  getItem(key: string): string | null;
  setItem(key: string, text: string): void;
  removeItem(key: string): void;
  keys(): string[];
}

const MARKS = { string: "s", number: "n", boolean: "b" } as const;

function decode(text: string | null): StoredValue | undefined {
  if (text === null) return undefined;
  const value = text.slice(2);
  if (text.startsWith("n:")) return Number(value);
  if (text.startsWith("b:")) return value === "true";
  return value;
}

/** Marks each text with its type, so that numbers and booleans come back as they went in. */
export function createTypedStore(texts: TextStore): KeyValueStore {
  const listeners = new Map<string, Set<(value: StoredValue | undefined) => void>>();
  const tell = (key: string, value: StoredValue | undefined) => {
    // Goes through a copy, so that a listener may subscribe or leave while it is being called.
    for (const listener of [...(listeners.get(key) ?? [])]) listener(value);
  };

  return {
    get: (key) => decode(texts.getItem(key)),
    set(key, value) {
      // Written before anyone is told: a listener that reads the key finds the new value. For
      // example, -2.5 becomes "n:-2.5".
      texts.setItem(key, `${MARKS[typeof value as keyof typeof MARKS]}:${value}`);
      tell(key, value);
    },
    delete(key) {
      texts.removeItem(key);
      tell(key, undefined);
    },
    keys: () => texts.keys(),
    subscribe(key, onChange) {
      // A set holds the same function once, however often it subscribes, and the first leave ends
      // it.
      const group = listeners.get(key) ?? new Set();
      listeners.set(key, group.add(onChange));
      return () => group.delete(onChange);
    },
  };
}
