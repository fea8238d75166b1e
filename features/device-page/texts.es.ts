/*
 * Holds the Spanish texts of the device page, nested under the same keys as the English ones. The
 * import is of a type alone, so loading this module doesn't load the English texts.
 */
import type { en } from "./texts.en";

/**
 * The annotation turns a key that is missing here, or that English lacks, into a compile error, so
 * both languages change together. Wordings that occur in several groups, such as perMonth, are
 * separate entries: changing one leaves the others as they were.
 */
export const es: typeof en = {
  devicePage: {
    choices: { color: "Color", capacity: "Almacenamiento", perMonth: "al mes" },
    payments: {
      title: "¿Cómo quieres pagar?",
      installment: "[[meses]] pagos mensuales",
      payInFull: "Pagar todo hoy",
      perMonth: "al mes",
    },
    trevant: {
      title: "Cambia antes con Trevant",
      confirm: "Con Trevant",
      noThanks: "Sin Trevant",
      perMonth: "al mes",
      seeDescription: "Ver cómo funciona",
    },
    legal: { seeOfferDetails: "Ver detalles de la oferta", seePriceDetails: "Ver detalles del precio" },
    seeAllPhones: "Ver todos los teléfonos",
    overview: "Descripción",
    specifications: "Especificaciones",
    allSpecifications: "Ver todas las especificaciones",
    inTheBox: "En la caja",
    warnings: "Advertencias",
    esim: "eSIM",
    esimInfo: "Funciona en cuanto la activas: no hay que esperar ninguna tarjeta.",
    viewDetails: "Ver detalles del equipo",
    detailsNotLoaded: "Los detalles del teléfono no se cargaron.",
    detailsNotLoadedRetry: "Los detalles no se cargaron. Intentar de nuevo",
    tryAgain: "Intentar de nuevo",
    chooseIntent: "¿Para qué es el teléfono?",
    chooseIntentText: "Elige primero una línea nueva o un cambio de equipo.",
    chooseNumber: "¿Qué número tendrá la línea?",
    lineUnknown: "No sabemos para qué línea es",
    lineUnknownText: "Vuelve y elige la línea otra vez.",
  },
};
