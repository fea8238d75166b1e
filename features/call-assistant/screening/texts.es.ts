import type { en } from "./texts.en";

export const es: typeof en = {
  callAssistantScreening: {
    endedTitle: "Llamada atendida",
    notLoaded: "No podemos cargar esta llamada en este momento",
  },
};
