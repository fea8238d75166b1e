/*
 * Gives the Spanish texts, typed by the English ones, so that a missing key fails the type check;
 * {device} stays untranslated.
 */
import type { en } from "./texts.en";

export const es: typeof en = {
  addToCalendar: {
    notOpened: "Tu calendario no se abrió",
    noApp: "Comprueba que este dispositivo tenga una app de calendario e inténtalo de nuevo.",
    close: "Cerrar",
  },
  addToCalendarPermissions: {
    description: "Para guardar este evento, permite que myQuarvel use el calendario de tu {device}.",
    thisDevice: "dispositivo",
  },
};
