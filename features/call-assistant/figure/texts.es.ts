import type { en } from "./texts.en";

export const es: typeof en = {
  callAssistantFigure: {
    play: "Reproducir",
    pause: "Pausar",
  },
};
