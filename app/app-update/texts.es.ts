/*
 * Holds the Spanish words for both kinds of update, in the same shape as the English ones.
 */
import type { en } from "./texts.en";

const links = {
  linkText: "¿Tienes problemas para actualizar?",
  logoImageAlt: "Quarvel",
  middleImageAlt: "Un teléfono que descarga una actualización",
};

/**
 * Typed after the English object: a key added there and forgotten here stops the type check. The
 * import is of a type alone, so no English text is loaded with this.
 */
export const es: typeof en = {
  forceUpgrade: {
    ...links,
    text: "Es hora de actualizar myQuarvel",
    subtext: "Esta versión ya no funciona con nuestro servicio. La nueva protege tu cuenta.",
    mainButtonText: "Actualizar ahora",
    textBetweenButtons: "o",
    secondButtonText: "Usar nuestro sitio web",
  },
  softUpgrade: {
    ...links,
    text: "Hay un nuevo myQuarvel",
    subtext: "Actualiza para tener las últimas funciones y mejoras.",
    mainButtonText: "Actualizar ahora",
    textBetweenButtons: "o",
    secondButtonText: "Ahora no",
  },
};
