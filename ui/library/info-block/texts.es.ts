/*
 * Holds the Spanish words; the English type makes a missing key a compile error.
 */
import type { en } from "./texts.en";

export const es: typeof en = { infoBlock: { copy: "Copiar" } };
