/*
 * Holds the Spanish words under the same keys as the English ones, which are imported as a type
 * only.
 */
import type { en } from "./texts.en";

/**
 * The type makes a key missing here a compile error, but it does not check that placeholders such
 * as `{{amount}}` were kept.
 */
export const es: typeof en = {
  welcomeCenter: {
    goodMorning: "Buenos días",
    goodAfternoon: "Buenas tardes",
    goodEvening: "Buenas tardes",
    goodNight: "Buenas noches",
    ofCards: "{{position}} de {{total}}",
    dismissRudu: "Descartar",
    isNew: "Nuevo",
    updating: "Actualizando…",
    notUpdated: "No pudimos cargar tus mensajes.",
    tryAgain: "Intentar de nuevo",
    updated: {
      second: { one: "Actualizado ahora mismo", many: "Actualizado ahora mismo" },
      minute: { one: "Actualizado hace 1 minuto", many: "Actualizado hace {{amount}} minutos" },
      hour: { one: "Actualizado hace 1 hora", many: "Actualizado hace {{amount}} horas" },
      day: { one: "Actualizado hace 1 día", many: "Actualizado hace {{amount}} días" },
    },
  },
};
