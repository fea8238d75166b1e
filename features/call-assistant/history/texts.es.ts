import type { en } from "./texts.en";

export const es: typeof en = {
  callAssistantHistory: {
    notLoaded: "No podemos cargar tus llamadas en este momento",
    topicRejected: "Se rechazarán las próximas llamadas sobre este tema.",
  },
};
