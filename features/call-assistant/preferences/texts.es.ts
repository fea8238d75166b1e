import type { en } from "./texts.en";

export const es: typeof en = {
  callAssistantPreferences: {
    notLoaded: "No podemos cargar tus preferencias en este momento",
    back: "Volver",
    close: "Cerrar",
  },
};
