/*
 * Spanish words, typed after the English ones so that no key is missing.
 */
import type { en } from "./texts.en";

export const es: typeof en = { toggle: { on: "Activado", off: "Desactivado" } };
