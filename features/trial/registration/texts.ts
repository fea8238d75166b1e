/*
 * Registers the form's English and Spanish texts under the same keys and gives back the lookup,
 * which takes a dotted path such as "trialForm.toastForgotErrorTitle". The registration form turns
 * to the toast texts when the page's data bring none or an empty one.
 */
import { registerTexts } from "@quarvel/core/i18n";

export const text = registerTexts({
  en: {
    trialForm: {
      toastForgotErrorTitle: "You forgot something!",
      toastForgotErrorSubTitle: "Please fill out all required fields.",
      invalid: {
        phoneNumber: "Enter a US number with its 10 digits",
        state: "Use the state's two letters, such as TX",
        zip: "Enter the 5 digits of your ZIP code",
      },
    },
  },
  es: {
    trialForm: {
      toastForgotErrorTitle: "¡Olvidaste algo!",
      toastForgotErrorSubTitle: "Completa todos los campos obligatorios.",
      invalid: {
        phoneNumber: "Escribe un número de EE. UU. con sus 10 dígitos",
        state: "Usa las dos letras del estado, como TX",
        zip: "Escribe los 5 dígitos de tu código postal",
      },
    },
  },
});
