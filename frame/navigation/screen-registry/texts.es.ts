import type { en } from "./texts.en";

export const es: typeof en = {
  screenLoad: {
    loading: "Cargando",
    title: "Esta página no se abrió",
    advice: "Revisa tu conexión e inténtalo de nuevo.",
    retry: "Intentar de nuevo",
  },
};
