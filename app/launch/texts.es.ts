/*
 * Holds the Spanish words of the launch picture, typed after the English object, so that a missing
 * or misspelt key does not compile.
 */
import type { en } from "./texts.en";

export const es: typeof en = { launch: { progress: "myQuarvel se está iniciando" } };
