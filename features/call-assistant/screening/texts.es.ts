/*
 * The Spanish words for a call's page, under the same keys as the English ones. The import is of a
 * type only, so the English texts are not loaded by it.
 */
import type { en } from "./texts.en";

/**
 * typeof en makes a missing or misspelled key a type error. The values are plain strings there, so
 * any wording fits, and the compiler will not notice a lost [[topic]].
 */
export const es: typeof en = {
  callAssistantScreening: {
    endedTitle: "Llamada atendida",
    notLoaded: "No podemos cargar esta llamada en este momento",
    notRung: { question: "¿No sonó tu teléfono?", advice: "Entonces vuelve a tomar la llamada." },
    labels: {
      status: "Asistente de llamadas",
      assistantName: "Tu asistente",
      callStarted: "La llamada empezó",
      callEnded: "La llamada terminó",
      accept: "Tomar la llamada",
      reject: "Rechazar",
      manageTopics: "Temas rechazados",
      transferring: {
        title: "Tu teléfono está por sonar",
        subtitle: "",
        description: "Tu asistente te pasa la llamada.",
      },
      rejectTopic: {
        title: "¿Rechazar llamadas así?",
        description: "Tu asistente rechazaría las próximas llamadas sobre “[[topic]]”.",
        yesButton: { title: "Sí, rechazarlas" },
        noButton: { title: "No" },
      },
      topicRejected: "Las próximas llamadas sobre este tema se rechazan.",
      weHitASnag: "No funcionó",
      pleaseTryAgainLater: "Inténtalo de nuevo en un momento.",
      youSeemToBeOffline: "Parece que no tienes conexión",
      icons: {},
    },
  },
};
