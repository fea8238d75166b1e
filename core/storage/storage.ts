import { kv } from "@quarvel/platform/key-value";

type StorableValue = string | number | boolean | object | null | undefined;

const HAS_MIGRATED = "hasMigratedFromOlderStore";

function parsed(text: string): unknown {
  try {
    return JSON.parse(text);
  } catch {
    return text;
  }
}

/**
 * What the app keeps on the device between launches. A read that starts after a write sees it,
 * awaited or not. Line and account numbers are read with `getString`: `get` would make numbers of them.
 */
export const storage = {
  async get<T = unknown>(key: string, options?: { defaultValue?: T }): Promise<T | undefined> {
    const value = kv.get(key);
    if (value === undefined) return options?.defaultValue;
    return (typeof value === "string" ? parsed(value) : value) as T;
  },

  getString,
  getBoolean,
  getNumber,

  async set(key: string, value: StorableValue): Promise<void> {
    if (value === undefined) return kv.delete(key);
    kv.set(key, typeof value === "object" ? JSON.stringify(value) : value);
  },

  async remove(key: string): Promise<void> {
    kv.delete(key);
  },

  /** No installed version kept its data anywhere else, so there is nothing to copy. */
  async migrateFromOlderStore(): Promise<void> {
    kv.set(HAS_MIGRATED, true);
  },
};

async function getString(key: string, defaultValue: string): Promise<string>;
async function getString(key: string, defaultValue?: string): Promise<string | undefined>;
async function getString(key: string, defaultValue?: string) {
  const value = kv.get(key);
  return typeof value === "string" ? value : defaultValue;
}

async function getBoolean(key: string, defaultValue: boolean): Promise<boolean>;
async function getBoolean(key: string, defaultValue?: boolean): Promise<boolean | undefined>;
async function getBoolean(key: string, defaultValue?: boolean) {
  const value = kv.get(key);
  return typeof value === "boolean" ? value : defaultValue;
}

async function getNumber(key: string, defaultValue: number): Promise<number>;
async function getNumber(key: string, defaultValue?: number): Promise<number | undefined>;
async function getNumber(key: string, defaultValue?: number) {
  const value = kv.get(key);
  return typeof value === "number" ? value : defaultValue;
}

/** Where a release moves stored data that a version change needs moved. This one needs nothing. */
export async function handleVersionMigration(_version: {
  currentVersion: string;
  currentBuildNumber: string;
}): Promise<void> {}
