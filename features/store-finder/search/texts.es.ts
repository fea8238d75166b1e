/*
 * Spanish wording of the same texts; the type taken from en makes a missing key fail to compile.
 */
import type { en } from "./texts.en";

export const es: typeof en = {
  storeSearch: {
    placeholder: "Ciudad o código postal",
    citiesFailed: "No pudimos buscar ciudades. Vuelve a buscar o escribe un código postal.",
    storesFailed: "No se cargaron las tiendas",
    positionUnknown: "No sabemos dónde estás",
    searchInstead: "Busca por ciudad o código postal.",
  },
};
