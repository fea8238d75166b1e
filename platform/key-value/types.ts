export type StoredValue = string | number | boolean;

/** Small values that outlive the app's run. A read after a write sees it at once. */
export interface KeyValueStore {
  get(key: string): StoredValue | undefined;
  set(key: string, value: StoredValue): void;
  delete(key: string): void;
  keys(): string[];
  /** Calls back after each change of the key, with its new value; the answer ends the subscription. */
  subscribe(key: string, onChange: (value: StoredValue | undefined) => void): () => void;
}
