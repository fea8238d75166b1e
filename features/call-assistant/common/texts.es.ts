import type { en } from "./texts.en";

export const es: typeof en = {
  callAssistantCommon: {
    unknownCaller: "Desconocido",
    loading: "Cargando",
    unknownErrorTitle: "Error desconocido",
    unknownErrorText: "Ocurrió un error desconocido.",
    notDone: "No funcionó",
    tryAgain: "Inténtalo de nuevo en un momento.",
  },
};
