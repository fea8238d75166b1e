import type { en } from "./texts.en";

export const es: typeof en = {
  callAssistantScreening: {
    notLoaded: "No podemos cargar esta llamada en este momento",
  },
};
