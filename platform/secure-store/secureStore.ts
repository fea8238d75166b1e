import * as SecureStorage from "expo-secure-store";
import type { SecureStore } from "./types";

/** The phone's key store takes letters, digits, ".", "-" and "_" in a name. */
const nameOf = (key: string) =>
  key.replace(/[^A-Za-z0-9.-]/g, (character) => `_${character.codePointAt(0)?.toString(16)}_`);

export const secureStore: SecureStore = {
  get: async (key) => (await SecureStorage.getItemAsync(nameOf(key))) ?? undefined,
  set: (key, value) => SecureStorage.setItemAsync(nameOf(key), value),
  delete: (key) => SecureStorage.deleteItemAsync(nameOf(key)),
};
