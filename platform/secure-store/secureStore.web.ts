import type { SecureStore } from "./types";

/** Missing outside browsers, and refused where a browser blocks site data. */
function tabStorage(): Storage | undefined {
  try {
    return typeof document === "undefined" ? undefined : window.sessionStorage;
  } catch {
    return undefined;
  }
}

const PREFIX = "myquarvel-secure/";
const memory = new Map<string, string>();

/**
 * A browser has no key store that scripts can use. The nearest safe thing is the storage of this tab:
 * it survives a reload and is gone when the tab closes.
 */
export const secureStore: SecureStore = {
  get: async (key) => tabStorage()?.getItem(PREFIX + key) ?? memory.get(key),
  async set(key, value) {
    const storage = tabStorage();
    if (storage) storage.setItem(PREFIX + key, value);
    else memory.set(key, value);
  },
  async delete(key) {
    tabStorage()?.removeItem(PREFIX + key);
    memory.delete(key);
  },
};
