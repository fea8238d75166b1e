/*
 * Holds the Spanish words in the English shape, with the same {count} placeholder.
 */
import type { en } from "./texts.en";

export const es: typeof en = { autoComplete: { showing: "se muestran {count} sugerencias" } };
