/*
 * Registers the cards' wording in English and Spanish and exports the function that looks it up by
 * key, such as "chatCards.showMore". Both languages are registered in one call when the module
 * loads.
 */
import { registerTexts } from "@quarvel/core/i18n";

/**
 * This object sets the shape that the other language must follow, so a new key starts here.
 */
const en = {
  chatCards: {
    details: "Details",
    showMore: "Show more",
    showLess: "Show less",
    continue: "Continue",
    selectTime: "Select Time",
    cancelledForm: "Cancelled form",
    checkField: "Check this entry.",
    notSent: "That didn’t go through. Please try again.",
    unsure: "We didn’t get an answer, so this may have gone through. If nothing happens, send it again.",
    closed: "The chat has moved on, so this form can’t be sent any more. Ask again if you still need it.",
    applePay: "Pay with Apple Pay",
    used: "{{used}} GB of {{limit}} GB used",
    usedUnlimited: "{{used}} GB used · Unlimited",
  },
};

/**
 * The type makes a missing key a compile error, but values are plain strings: placeholders such as
 * {{used}} must be kept the same by hand.
 */
const es: typeof en = {
  chatCards: {
    details: "Detalles",
    showMore: "Ver más",
    showLess: "Ver menos",
    continue: "Continuar",
    selectTime: "Elegir horario",
    cancelledForm: "Formulario cancelado",
    checkField: "Revisa este dato.",
    notSent: "No se pudo enviar. Inténtalo de nuevo.",
    unsure:
      "No recibimos respuesta, así que es posible que se haya enviado. Si no pasa nada, envíalo otra vez.",
    closed:
      "El chat siguió adelante y este formulario ya no se puede enviar. Pídelo otra vez si lo necesitas.",
    applePay: "Pagar con Apple Pay",
    used: "{{used}} GB de {{limit}} GB usados",
    usedUnlimited: "{{used}} GB usados · Ilimitado",
  },
};

export const text = registerTexts({ en, es });
