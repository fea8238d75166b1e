/*
 * Holds the Spanish texts under the same keys as the English ones. The annotation typeof en makes
 * a missing, extra or misspelt key a compile error, and the type-only import adds no dependency on
 * the English texts at run time.
 */
import type { en } from "./texts.en";

export const es: typeof en = {
  deviceDetailsInfo: {
    detailsHeader: "Detalles",
    specificationsHeader: "Especificaciones",
    overviewHeader: "Descripción general",
    overviewRuduText: "Descripción general del teléfono",
    featuresHeader: "Funciones y especificaciones",
    featuresRuduText: "Funciones del teléfono",
    inTheBoxHeader: "Qué incluye el dispositivo",
    inTheBoxRuduText: "Información sobre lo que incluye el dispositivo",
    warningsHeader: "Advertencias",
    eSimHeader: "Compatible con eSIM",
    eSimInfo: "Descargarás una tarjeta SIM digital para activar tu dispositivo en casa.",
    featuresInnerHeader: "Funciones principales",
    viewAllSpecs: "Ver todas las especificaciones",
    somethingWentWrongError: "Algo salió mal",
    tryAgainError: "Intentar de nuevo",
  },
};
