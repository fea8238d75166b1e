import type { KeyValueStore } from "./types";

export declare const kv: KeyValueStore;
