import type { en } from "./texts.en";

export const es: typeof en = {
  callAssistantLander: {
    notLoaded: "No podemos cargar tu asistente de llamadas en este momento",
  },
};
