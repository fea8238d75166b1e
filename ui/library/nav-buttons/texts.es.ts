/*
 * Holds the Spanish words; typeof en makes a missing key a type error.
 */
import type { en } from "./texts.en";

export const es: typeof en = { navButtons: { close: "cerrar" } };
