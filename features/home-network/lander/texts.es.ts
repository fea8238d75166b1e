/*
 * Spanish wording, typed by the English object so that a missing key fails the type check.
 */
import type { en } from "./texts.en";

export const es: typeof en = {
  internetLander: {
    notLoaded: "No pudimos cargar tu servicio de internet",
    forYou: "Para ti",
    serviceCheckupTitle: "Revisión del servicio",
    serviceCheckupLoading: "Revisando tu servicio…",
    serviceCheckupErrorHeader: "No pudimos revisar tu servicio",
  },
};
