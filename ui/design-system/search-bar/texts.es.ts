/*
 * Spanish words, typed after the English, so a missing key fails to compile.
 */
import type { en } from "./texts.en";

export const es: typeof en = { searchBar: { search: "Buscar", clear: "Borrar", cancel: "Cancelar" } };
