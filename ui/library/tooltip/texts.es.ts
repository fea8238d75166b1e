import type { en } from "./texts.en";

export const es: typeof en = {
  tooltip: { information: "Más información", next: "Siguiente", step: "{currentStep} de {totalSteps}" },
};
