/*
 * Holds the Spanish words under the keys of the English ones; the type makes a forgotten key an
 * error. It can't check the names in braces, which must stay untranslated for the values to be
 * filled in.
 */
import type { en } from "./texts.en";

export const es: typeof en = {
  cases: {
    notLoaded: "No pudimos cargar tus casos",
    open: "Abiertos",
    closed: "Cerrados",
    number: "Caso {caseNumber}",
    none: "No tienes casos",
    noneText: "Si hay un problema con un pago o un dispositivo, lo revisaremos.",
    create: "Abrir un caso",
    unknown: "No encontramos este caso",
    unknownText: "No está entre los casos de tus cuentas.",
    seeCases: "Ver tus casos",
    stars: "{count} de 5 estrellas",
    reasonsNotLoaded: "No pudimos cargar los motivos.",
    feedbackNotSent: "No pudimos enviar tu opinión.",
    feedbackSent: "Gracias por tu opinión",
    tryAgain: "Reintentar",
  },
};
