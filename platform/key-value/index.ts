export { kv } from "./keyValue";
export type { KeyValueStore, StoredValue } from "./types";
