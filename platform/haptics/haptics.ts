import type { HapticKind } from "./types";

/** Rejects where the device has no haptics. */
export declare function haptic(kind: HapticKind): Promise<void>;
/** Waits and vibrations in turn, in milliseconds, beginning with a wait. */
export declare function vibrate(pattern: number[]): void;
