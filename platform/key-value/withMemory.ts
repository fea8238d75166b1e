import type { TextStore } from "./typedStore";

/**
 * Keeps in memory what the device does not take, and finds nothing where it can't be read, so that neither a full disk
 * nor a damaged file ever stops the app or a sign-out.
 */
export function withMemory(device: TextStore): TextStore {
  /** Null stands for a text that the device could not remove. */
  const memory = new Map<string, string | null>();

  const texts: TextStore = {
    getItem: (key) =>
      memory.has(key) ? (memory.get(key) ?? null) : readable(() => device.getItem(key), null),
    setItem(key, text) {
      try {
        device.setItem(key, text);
        memory.delete(key);
      } catch {
        // The text before it would come back at the next launch.
        texts.removeItem(key);
        memory.set(key, text);
      }
    },
    removeItem(key) {
      try {
        device.removeItem(key);
        memory.delete(key);
      } catch {
        memory.set(key, null);
      }
    },
    keys() {
      const isThere = (key: string) => memory.get(key) !== null;
      return [...new Set([...memory.keys(), ...readable(() => device.keys(), [])])].filter(isThere);
    },
  };
  return texts;
}

function readable<Value>(read: () => Value, nothing: Value): Value {
  try {
    return read();
  } catch {
    return nothing;
  }
}
