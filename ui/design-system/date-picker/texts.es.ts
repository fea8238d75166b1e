/*
 * The date picker's Spanish texts, held by type to the English keys.
 */
import type { en } from "./texts.en";

export const es: typeof en = {
  datePicker: {
    previousMonth: "Mes anterior",
    nextMonth: "Mes siguiente",
    monthFormat: "MMMM [de] YYYY",
    dayFormat: "dddd, D [de] MMMM [de] YYYY",
  },
};
