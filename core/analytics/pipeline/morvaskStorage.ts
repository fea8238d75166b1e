import { storage } from "@quarvel/core/storage";
import type { MorvaskStorage } from "./types";

const KEY = "morvaskStorageData";

/** The ids that the pipeline keeps on the device, as one record. */
export async function initMorvaskStorage(): Promise<MorvaskStorage> {
  const data: Record<string, unknown> = { ...(await storage.get<object>(KEY)) };
  return {
    get: (key) => data[key],
    set(key, value) {
      data[key] = value;
      return storage.set(KEY, data);
    },
  };
}
