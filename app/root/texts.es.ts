import type { en } from "./texts.en";

export const es: typeof en = {
  startup: {
    failedTitle: "myQuarvel no puede iniciarse en este momento",
    failedText: "Revisa tu conexión e inténtalo de nuevo. Nada ha cambiado en tu cuenta.",
    tryAgain: "Intentar de nuevo",
  },
};
