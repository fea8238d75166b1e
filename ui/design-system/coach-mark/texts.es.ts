/*
 * Spanish texts, typed after the English ones, so a missing key does not compile.
 */
import type { en } from "./texts.en";

export const es: typeof en = {
  coachMark: {
    back: "atrás",
    next: "siguiente",
    close: "cerrar",
    step: "{currentStep} de {totalSteps}",
  },
};
