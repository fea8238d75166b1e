/*
 * The same texts in Spanish, typed by the English table: a key left out here fails type checking.
 */
import type { en } from "./texts.en";

export const es: typeof en = {
  screenLoad: {
    loading: "Cargando",
    title: "Esta página no se abrió",
    advice: {
      notLoaded: "Revisa tu conexión e inténtalo de nuevo.",
      notDrawn: "Algo en ella no se puede mostrar ahora.",
    },
    retry: "Intentar de nuevo",
    back: "Volver",
  },
};
