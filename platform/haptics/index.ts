export { haptic, vibrate } from "./haptics";
export type { HapticKind } from "./types";
