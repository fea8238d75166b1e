/*
 * Registers the English and Spanish words of the delivery address card and its sheet. The sheet
 * builds the keys of its failure messages, so a search for `failedText` won't find where it is
 * used: `invalid`, `failed` and `unsure` each need a partner ending in `Text`, in both languages.
 */
import { registerTexts } from "@quarvel/core/i18n";

/**
 * The checkout's tests and scenes find buttons and messages by the English words, such as "Deliver
 * here", so both must change together.
 */
export const text = registerTexts({
  en: {
    broadbandCheckout: {
      title: "Delivery address",
      change: "Change",
      add: "Add a delivery address",
      sheetTitle: "Where shall we send it?",
      save: "Deliver here",
      invalid: "We can't deliver to this address",
      invalidText: "Check the street and the ZIP code. We can't deliver to a PO box.",
      failed: "The address wasn't changed",
      failedText: "What you typed is still here. Please try again.",
      unsure: "The address may have changed",
      unsureText: "We got no answer. You can safely press again.",
    },
  },
  es: {
    broadbandCheckout: {
      title: "Dirección de entrega",
      change: "Cambiar",
      add: "Agrega una dirección de entrega",
      sheetTitle: "¿A dónde lo enviamos?",
      save: "Entregar aquí",
      invalid: "No podemos entregar en esta dirección",
      invalidText: "Revisa la calle y el código postal. No entregamos en apartados postales.",
      failed: "La dirección no se cambió",
      failedText: "Lo que escribiste sigue aquí. Inténtalo de nuevo.",
      unsure: "La dirección quizá cambió",
      unsureText: "No recibimos respuesta. Puedes presionar otra vez sin problema.",
    },
  },
});
