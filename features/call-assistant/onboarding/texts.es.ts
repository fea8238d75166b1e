import type { en } from "./texts.en";

export const es: typeof en = {
  callAssistantOnboarding: {
    notLoaded: "No podemos cargar la introducción en este momento",
    close: "Cerrar",
    pause: "Pausar",
  },
};
