/*
 * The same words in Spanish. Typed by the English record, so a key missing here or one too many
 * fails the type check.
 */
import type { en } from "./texts.en";

export const es: typeof en = {
  callAssistantCommon: {
    unknownCaller: "Desconocido",
    loading: "Cargando",
    unknownErrorTitle: "Error desconocido",
    unknownErrorText: "Ocurrió un error desconocido.",
    notDone: "No funcionó",
    tryAgain: "No se pudo cambiar tu asistente de llamadas. Inténtalo de nuevo en un momento.",
    lookAgain: "Puede que tu asistente de llamadas haya cambiado. Vuelve a mirar en un momento.",
  },
};
