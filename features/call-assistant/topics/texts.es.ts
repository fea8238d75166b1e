import type { en } from "./texts.en";

export const es: typeof en = {
  callAssistantTopics: {
    notLoaded: "No podemos cargar tus temas rechazados en este momento",
  },
};
