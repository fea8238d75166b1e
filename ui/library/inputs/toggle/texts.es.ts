/*
 * Spanish state words; the type demands the same keys as in English.
 */
import type { en } from "./texts.en";

export const es: typeof en = { stateToggle: { on: "SÍ", off: "NO" } };
