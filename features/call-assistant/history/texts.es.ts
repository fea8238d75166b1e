/*
 * Holds the Spanish words for the call history, under the same keys as the English ones.
 */
import type { en } from "./texts.en";

/**
 * The type turns a missing key into a compile error, but it sees only strings and cannot check the
 * placeholder. "[[label]]" must stay exactly as written, since the toast title is made by
 * replacing it: BLOCKED gives "Movida a “Rechazadas”".
 */
export const es: typeof en = {
  callAssistantHistory: {
    notLoaded: "No podemos cargar tus llamadas en este momento",
    viewAll: "Ver todas las llamadas",
    topicRejected: "Se rechazarán las próximas llamadas sobre este tema.",
    summary: {
      title: "Tus llamadas",
      noCalls: { title: "Aún no hay llamadas", description: "Aquí verás las que conteste tu asistente." },
    },
    day: {
      header: { title1: "Tus llamadas", time: "" },
      labels: { thumbsUp: "Bien clasificada", thumbsDown: "Mal clasificada" },
      feedbackSheet: {
        title: "¿Dónde va esta llamada?",
        description: "Tu asistente aprende de tu respuesta.",
        successMessagesForFeedBack: {
          successReCategorizeTitle: "Movida a “[[label]]”",
          important: "Importantes",
          blocked: "Rechazadas",
          uncategorized: "Otras llamadas",
        },
        undoButton: "Deshacer",
      },
    },
    choices: {
      IMPORTANT: "Importante",
      BLOCKED: "Rechazar llamadas así",
      UNCATEGORIZED: "Otras llamadas",
      REMOVE_FROM_REJECTED: "Permitir llamadas así",
      CANCEL: "Cancelar",
    },
  },
};
