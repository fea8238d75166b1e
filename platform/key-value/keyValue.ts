import { File, Paths } from "expo-file-system";
import { Storage } from "expo-sqlite/kv-store";
import { createTypedStore } from "./typedStore";
import { withMemory } from "./withMemory";

/** What SQLite says of a file that it will never read again. A full disk fails in other words. */
const DAMAGED = /malformed|not a database/;

/** The library's file, and what SQLite would else take for the rest of the new one's last change. */
const FILES = ["", "-journal", "-wal", "-shm"].map((ending) => `ExpoSQLiteStorage${ending}`);

/** A damaged file goes, so that the next launch begins a new one. The library deletes none that it has open. */
function unlessDamaged<Result>(use: () => Result): Result {
  try {
    return use();
  } catch (error) {
    if (DAMAGED.test(String(error))) {
      for (const name of FILES) {
        const file = new File(Paths.document, "SQLite", name);
        if (file.exists) file.delete();
      }
    }
    throw error;
  }
}

export const kv = createTypedStore(
  withMemory({
    getItem: (key) => unlessDamaged(() => Storage.getItemSync(key)),
    setItem: (key, text) => unlessDamaged(() => Storage.setItemSync(key, text)),
    removeItem: (key) => unlessDamaged(() => Storage.removeItemSync(key)),
    keys: () => unlessDamaged(() => Storage.getAllKeysSync()),
  }),
);
