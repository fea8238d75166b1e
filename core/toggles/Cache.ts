import { Logger } from "./Logger";
import type { CacheConfig, ServiceData } from "./types";

export interface CacheRecord {
  data: ServiceData;
  /** Milliseconds since 1970, as text. */
  date: string;
  /** The service's own cookie. */
  cookies: string;
  /** The host that the data came from. */
  prefix: string;
  /** The app's version that asked. */
  appVersion?: string;
}

/** The last answer, kept on the device. */
export const Cache = {
  async fetch({ get, clear }: CacheConfig): Promise<CacheRecord | undefined> {
    const text = await get?.();
    if (!text) {
      Logger.debug("[Cache] Data : ", "No Data");
      return undefined;
    }
    try {
      return JSON.parse(text);
    } catch {
      // A damaged record would otherwise be met again at every launch.
      Logger.error("[Cache] The record is damaged and was dropped");
      await clear?.();
      return undefined;
    }
  },

  async save(
    data: ServiceData,
    cookies: string,
    prefix: string,
    set: CacheConfig["set"],
    appVersion?: string,
  ): Promise<void> {
    if (!set) return;
    const record: CacheRecord = { data, date: String(Date.now()), cookies, prefix, appVersion };
    Logger.info("[Cache] Saving to Cache: ", { ...record, cookies: undefined });
    await set(JSON.stringify(record));
  },

  async clear(clear: CacheConfig["clear"]): Promise<void> {
    await clear?.();
  },
};
