/*
 * Keeps one text under a single storage key and bundles reading, writing and clearing it as the
 * `cacheConfig` handed to `Toggles.init`.
 */
import { storage } from "@quarvel/core/storage";

const KEY = "TOGGLES_DATA";

export const saveTogglesData = (text: string): Promise<void> => storage.set(KEY, text);
export const getSavedTogglesData = (): Promise<string> => storage.getString(KEY, "");
export const clearSavedTogglesData = (): Promise<void> => storage.set(KEY, "");

export const cacheConfig = {
  get: getSavedTogglesData,
  set: saveTogglesData,
  clear: clearSavedTogglesData,
};
