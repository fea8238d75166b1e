/*
 * Holds the Spanish texts of the same alerts. The English object's type makes a missing or
 * misspelt key a compile error, while wording stays free.
 */
import type { en } from "./texts.en";

export const es: typeof en = {
  permissions: {
    neededTitle: "Se necesita un permiso",
    openSettings: "Abrir configuración",
    notNow: "Ahora no",
    settingsTitle: "Configuración de la app",
    settingsMessage: "Elige qué puede usar myQuarvel en este dispositivo.",
    browserSettings: "Puedes cambiarlo en la configuración del sitio de tu navegador.",
    locationOff: "myQuarvel no puede ver tu ubicación. Puedes activarla en la configuración.",
  },
};
