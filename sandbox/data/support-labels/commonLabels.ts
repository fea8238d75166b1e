/*
 * Holds shared button words in two languages, with `timezone` taken from the `TIME_ZONES` entry of
 * the same language.
 */
import { TIME_ZONES } from "../household/timeZones";
import type { LabelSet } from "../support/labelSet";

export default {
  en: {
    save: "Save",
    delete: "Delete",
    cancel: "Cancel",
    timezone: TIME_ZONES.en,
  },
  es: {
    save: "Guardar",
    delete: "Eliminar",
    cancel: "Cancelar",
    timezone: TIME_ZONES.es,
  },
} satisfies LabelSet<"commonLabels">;
