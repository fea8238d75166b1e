/*
 * Holds the Spanish words under the same keys as the English ones, whose type it takes over. A key
 * that is missing here, or stands only here, does not compile.
 */
import type { en } from "./texts.en";

/**
 * The type checks keys, not wording: "[[topic]]" must be kept by hand, or the topic would not be
 * named.
 */
export const es: typeof en = {
  callAssistantTopics: {
    notLoaded: "No podemos cargar tus temas rechazados en este momento",
    labels: {
      title: "Temas rechazados",
      description: "Tu asistente rechaza las llamadas sobre estos temas. Quita uno para volver a recibirlas.",
      noRejectedCalls: {
        title: "Ningún tema está rechazado",
        description: "Cuando rechazas una llamada, puedes rechazar también su tema.",
      },
      closeButton: "Cerrar",
      removeButton: "Quitar [[topic]]",
    },
    question: {
      title: "¿Permitir de nuevo estas llamadas?",
      description: "Tu asistente atenderá las próximas llamadas sobre «[[topic]]» y te informará de ellas.",
      yesButton: { title: "Sí, permitirlas" },
      noButton: { title: "No" },
    },
  },
};
