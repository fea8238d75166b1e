/*
 * Holds the Spanish words under the same paths as the English ones. The import is for the type
 * alone and leaves nothing behind at run time.
 */
import type { en } from "./texts.en";

/**
 * `typeof en` makes a missing or misspelt key a type error. The values are typed as plain strings,
 * so a lost "[[X]]" or a text left in English would go unnoticed by the type check. Keys such as
 * HALF_HOUR are part of the path and stay untranslated.
 */
export const es: typeof en = {
  homeControls: {
    apostrophes: "apóstrofos",
    pause: {
      title: "Pausar internet",
      description: {
        profile: "¿Cuánto tiempo deben estar sin conexión los dispositivos de este perfil?",
        device: "¿Cuánto tiempo debe estar sin conexión este dispositivo?",
        cellular: "¿Cuánto tiempo debe estar sin datos esta línea?",
      },
      duration: { HALF_HOUR: "30 minutos", ONE_HOUR: "1 hora", TWO_HOURS: "2 horas", FOUR_HOURS: "4 horas" },
      untilResumed: "Hasta que lo reanude",
      disclaimer: {
        profile:
          "Las líneas de este perfil también se quedan sin datos móviles. Las llamadas y los mensajes funcionan. Reanuda desde un dispositivo que no esté en pausa.",
        device: "Puedes reanudar cuando quieras. Un teléfono aún puede usar sus datos móviles.",
        cellular:
          "Para reanudar desde un teléfono en pausa, quizá necesites Wi-Fi. Las llamadas y los mensajes siguen funcionando.",
      },
    },
    limit: {
      pause: "Puedes pausar hasta [[X]] dispositivos. Primero reanuda uno.",
      block: "Puedes bloquear hasta [[X]] dispositivos. Primero desbloquea uno.",
    },
    failure: {
      title: "Algo salió mal",
      text: "Nada cambió. Inténtalo de nuevo.",
      undoText: "Internet sigue desactivado. Inténtalo de nuevo.",
      stillTitle: "Sigue sin funcionar",
      stillText: "Inténtalo más tarde o contáctanos.",
    },
  },
};
