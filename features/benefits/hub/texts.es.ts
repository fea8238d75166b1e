/*
 * The hub's Spanish wording, typed after the English, so a missing or surplus key fails type
 * checking.
 */
import type { en } from "./texts.en";

export const es: typeof en = {
  benefitsHub: {
    title: "Beneficios",
    button: "Tus beneficios",
    close: "Cerrar",
    loadingContext: "Buscando tus beneficios…",
    notLoaded: "No podemos cargar tus beneficios ahora",
    managedByEmployer: "Tu empresa administra esta cuenta y sus beneficios.",
    wireless: "Móvil",
  },
};
