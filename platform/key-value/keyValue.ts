import { Storage } from "expo-sqlite/kv-store";
import { createTypedStore } from "./typedStore";

export const kv = createTypedStore({
  getItem: (key) => Storage.getItemSync(key),
  setItem: (key, text) => Storage.setItemSync(key, text),
  removeItem: (key) => Storage.removeItemSync(key),
  keys: () => Storage.getAllKeysSync(),
});
