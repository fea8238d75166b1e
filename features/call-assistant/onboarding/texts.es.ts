/*
 * Holds the Spanish words of the onboarding, registered beside the English ones under the same
 * keys. They are read in the same way, single texts by key and the pages as whole records, so the
 * nesting matters as much as the words.
 */
import type { en } from "./texts.en";

/**
 * The type makes the compiler refuse a key that is missing here or unknown in English. It compares
 * the shape and not the words, so a text left untranslated would pass unnoticed.
 */
export const es: typeof en = {
  callAssistantOnboarding: {
    notLoaded: "No podemos cargar la introducción en este momento",
    close: "Cerrar",
    pause: "Pausar",
    pages: {
      introPage: {
        data: {
          title: "Conoce a tu asistente de llamadas",
          subtitle: "Contesta tu teléfono y pregunta a quien llama qué desea.",
        },
        continueCta: { title: "Continuar" },
      },
      callScreeningPage: {
        data: {
          title: "Tú decides quién te habla",
          subtitle: "Lee la conversación mientras habla, y toma la llamada o recházala.",
          description: "Mira cómo",
        },
        continueCta: { title: "Continuar" },
      },
      reportingPage: {
        data: {
          title: "Ninguna llamada se pierde",
          subtitle: "Cada llamada queda en tu historial, con lo que se dijo.",
        },
        continueCta: { title: "Continuar" },
      },
      infoPage: {
        data: { title: "Tú mandas", subtitle: "Páusalo o apágalo cuando quieras." },
        continueCta: { title: "Continuar" },
      },
      activatePage: {
        data: { title: "¿Empezamos?", subtitle: "Contesta tus llamadas en cuanto esté activo." },
        continueCta: { title: "Activar" },
      },
    },
    notifications: {
      title: "Tu asistente de llamadas está activo",
      description: "Permite las notificaciones para ver quién llama.",
      turnOnNotificationsCta: { title: "Activar notificaciones" },
      continueCta: { title: "Listo" },
      skipCta: { title: "Ahora no" },
    },
  },
};
