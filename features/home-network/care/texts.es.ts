/*
 * Holds the Spanish words for the same two flows. The import is of a type alone, so it does not
 * bring in the English texts at run time.
 */
import type { en } from "./texts.en";

/**
 * With the type of `en`, a missing key does not compile. The type sees only strings, though:
 * `{{name}}` must be kept by hand, or the device's name drops out of the sentence.
 */
export const es: typeof en = {
  networkCare: {
    start: {
      title: "Reinicia tu puerta de enlace",
      text: "Tu hogar estará sin conexión unos minutos.",
      button: "Reiniciar ahora",
    },
    restarting: {
      title: "Reiniciando tu puerta de enlace",
      text: "Esto tarda unos minutos. Puedes cerrar esta página: el reinicio continúa.",
    },
    result: {
      back: {
        title: "Ya tienes conexión",
        text: "Tu puerta de enlace vuelve a estar en línea. Tus dispositivos se reconectarán solos.",
      },
      away: {
        title: "Tu puerta de enlace sigue sin conexión",
        text: "Revisa la corriente y los cables, y vuelve a intentarlo.",
      },
      refused: {
        title: "No pudimos reiniciar tu puerta de enlace",
        text: "Nada cambió. Inténtalo de nuevo en un momento.",
      },
    },
    prioritizing: "Dando prioridad a {{name}}",
    deprioritizing: "Quitando la prioridad a {{name}}",
    takesAMoment: "Solo tarda un momento.",
    priority: "Prioridad de Wi-Fi",
    done: "Listo",
    tryAgain: "Intentar de nuevo",
    cancel: "Cancelar",
  },
};
