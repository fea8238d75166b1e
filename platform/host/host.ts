import type { NativeHost } from "./types";

export declare const host: NativeHost;
