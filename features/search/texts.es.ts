/*
 * Holds the Spanish wording of the search. Being typed after the English texts, it fails type
 * checking when a key is absent or misspelt; slots such as {{label}} are plain text to the
 * compiler and must be kept by hand.
 */
import type { en } from "./texts.en";

export const es: typeof en = {
  search: {
    history: "Vistos recientemente",
    incategory: "en",
    placeholder: "Buscar en Quarvel",
    cancel: "Cancelar",
    clearTerm: "Borrar la búsqueda",
    clearHistory: "Borrar los vistos recientemente",
    remove: "Quitar {{label}}",
    searching: "Buscando",
    nothingFound: "No hay resultados para “{{keyword}}”",
    nothingFoundAdvice: "Revisa la ortografía o usa menos palabras.",
    nothingFoundAsk: "Prueba con menos palabras o pregúntanos.",
    chat: "Chatea con nosotros",
    failed: "No podemos buscar en este momento",
    failedAdvice: "Revisa tu conexión e inténtalo de nuevo.",
    tryAgain: "Intentar de nuevo",
  },
};
