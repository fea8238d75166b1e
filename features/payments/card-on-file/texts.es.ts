/*
 * Gives the Spanish wording of the card on file texts, taking nothing but the type from the
 * English ones.
 */
import type { en } from "./texts.en";

/**
 * The type holds the keys to those of the English object: a missing or extra key does not
 * type-check. The texts themselves are plain strings to it, so wording left in English would pass
 * unnoticed.
 */
export const es: typeof en = {
  cardOnFile: {
    cardOnFileTitleText: "Tu cuenta no tiene una tarjeta registrada",
    cardOnFileContentText:
      "Solo cobramos a la tarjeta registrada lo que aún debas si se cancela tu servicio. ¿Quieres registrar la que acabas de usar?",
    cardOnFileLegalText: "Al registrar esta tarjeta, aceptas los",
    cardOnFileLegalLinkText: "términos de la tarjeta registrada",
    cardOnFileButtonText: "Registrar esta tarjeta",
    cardOnFileSuccessText: "Tu tarjeta quedó registrada.",
    cardOnFileWarningToastTitle: "No pudimos guardar tu tarjeta",
    cardOnFileWarningToastMessage: "Vuelve a intentarlo en unos minutos.",
    cardOnFileErrorToastTitle: "No podemos registrar esta tarjeta",
    cardOnFileErrorToastMessage: "Tu pago no se ve afectado. Puedes agregar otra tarjeta más tarde.",
    openTitle: "No recibimos respuesta",
    openText: "Puede que tu tarjeta ya esté registrada. Puedes intentarlo de nuevo sin problema.",
    termsTitle: "Términos y condiciones",
  },
};
