/*
 * Spanish words for the location permission request; typeof en makes a missing key a type error.
 */
import type { en } from "./texts.en";

export const es: typeof en = {
  locationPermission: {
    title: "¿Compartir tu ubicación?",
    description: "La usamos para mostrarte lo que hay cerca, como tiendas y cobertura.",
    enableLocation: "Permitir",
    buttonNegative: "No permitir",
    buttonNeutral: "Preguntar más tarde",
  },
};
