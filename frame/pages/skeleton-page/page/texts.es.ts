/*
 * Holds the Spanish words; `typeof en` demands the same keys.
 */
import type { en } from "./texts.en";

export const es: typeof en = {
  skeletonPage: { notLoaded: "No podemos cargar esta página en este momento", retry: "Intentar de nuevo" },
};
