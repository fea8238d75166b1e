import { createTypedStore, type TextStore } from "./typedStore";
import { withMemory } from "./withMemory";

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

function createBrowserTexts(storage = browserStorage()): TextStore {
  return {
    getItem: (key) => storage?.getItem(PREFIX + key) ?? null,
    setItem(key, text) {
      if (!storage) throw new Error("There is no storage");
      storage.setItem(PREFIX + key, text);
    },
    removeItem: (key) => storage?.removeItem(PREFIX + key),
    keys: () =>
      Object.keys(storage ?? {})
        .filter((key) => key.startsWith(PREFIX))
        .map((key) => key.slice(PREFIX.length)),
  };
}

export const kv = createTypedStore(withMemory(createBrowserTexts()));
