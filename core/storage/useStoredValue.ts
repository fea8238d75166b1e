/*
 * Reads one key through React's external-store hook, narrows the value to the wanted type and
 * pairs it with a setter for the same key.
 */
import { kv, type StoredValue } from "@quarvel/platform/key-value";
import { useCallback, useSyncExternalStore } from "react";

function useStoredValue(key: string): StoredValue | undefined {
  // Stays the same function while the key does; given a new one at each render, React would
  // subscribe afresh each time.
  const subscribe = useCallback((onChange: () => void) => kv.subscribe(key, onChange), [key]);
  const read = () => kv.get(key);
  return useSyncExternalStore(subscribe, read, read);
}

/** The text under a key and a way to change it; whoever shows it draws again. */
export function useStoredString(
  key: string,
): [value: string | undefined, set: (value: string | undefined) => void] {
  const value = useStoredValue(key);
  return [typeof value === "string" ? value : undefined, useSetStoredValue(key)];
}

export function useStoredBoolean(
  key: string,
): [value: boolean | undefined, set: (value: boolean | undefined) => void] {
  const value = useStoredValue(key);
  return [typeof value === "boolean" ? value : undefined, useSetStoredValue(key)];
}

function useSetStoredValue(key: string) {
  // `false` is a value like others and gets stored; only `undefined` deletes the key.
  return useCallback(
    (value: StoredValue | undefined) => (value === undefined ? kv.delete(key) : kv.set(key, value)),
    [key],
  );
}
