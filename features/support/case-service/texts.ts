import { registerTexts } from "@quarvel/core/i18n";

const en = {
  caseService: {
    tooLargeTitle: "This file is too large",
    tooLarge: "Remove it, and choose one under {megabytes} MB.",
    loading: "Loading",
  },
};

const es: typeof en = {
  caseService: {
    tooLargeTitle: "Este archivo es demasiado grande",
    tooLarge: "Quítalo y elige uno de menos de {megabytes} MB.",
    loading: "Cargando",
  },
};

export const text = registerTexts({ en, es });
