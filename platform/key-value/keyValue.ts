import { Storage } from "expo-sqlite/kv-store";
import { createTypedStore } from "./typedStore";
import { withMemory } from "./withMemory";

export const kv = createTypedStore(
  withMemory({
    getItem: (key) => Storage.getItemSync(key),
    setItem: (key, text) => Storage.setItemSync(key, text),
    removeItem: (key) => Storage.removeItemSync(key),
    keys: () => Storage.getAllKeysSync(),
  }),
);
