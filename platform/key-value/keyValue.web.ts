import { createTypedStore, type TextStore } from "./typedStore";

// The back end's own pages share this origin and its storage.
const PREFIX = "myquarvel/";

/** Missing outside browsers, and refused where a browser blocks site data. */
function browserStorage(): Storage | undefined {
  try {
    return typeof document === "undefined" ? undefined : window.localStorage;
  } catch {
    return undefined;
  }
}

/** Keeps in memory what the browser does not take, so that a full disk never stops the app. */
function createBrowserTexts(storage = browserStorage()): TextStore {
  const memory = new Map<string, string>();

  return {
    getItem: (key) => memory.get(key) ?? storage?.getItem(PREFIX + key) ?? null,
    setItem(key, text) {
      memory.delete(key);
      try {
        if (storage) return storage.setItem(PREFIX + key, text);
      } catch {
        storage?.removeItem(PREFIX + key);
      }
      memory.set(key, text);
    },
    removeItem(key) {
      memory.delete(key);
      storage?.removeItem(PREFIX + key);
    },
    keys() {
      const stored = Object.keys(storage ?? {}).filter((key) => key.startsWith(PREFIX));
      return [...new Set([...memory.keys(), ...stored.map((key) => key.slice(PREFIX.length))])];
    },
  };
}

export const kv = createTypedStore(createBrowserTexts());
