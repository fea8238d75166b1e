/*
 * Keeps refusals in two languages and hands one out by its reason, as an error object with id,
 * title and message.
 */
import type { Language } from "../../frame/language";

/**
 * Each language holds a pair that refusal takes apart by position: title first, message second.
 * The keys are also the type of its reason, so an entry added here can be asked for at once.
 */
const REFUSALS = {
  paysAutopay: {
    errorId: "MSPMT_E500201",
    en: ["AutoPay uses this payment method", "Choose another one for AutoPay, or turn AutoPay off, first."],
    es: ["AutoPay usa esta forma de pago", "Primero elige otra para AutoPay o desactiva AutoPay."],
  },
  unknownMethod: {
    errorId: "MSPMT_E500202",
    en: ["We can't find this payment method", "Choose another one, or add it again."],
    es: ["No encontramos esta forma de pago", "Elige otra o vuelve a agregarla."],
  },
  noAgreement: {
    errorId: "MSPMT_E500203",
    en: ["The terms weren't accepted", "Open the page again and try once more."],
    es: ["No se aceptaron los términos", "Vuelve a abrir la página e inténtalo de nuevo."],
  },
  declined: {
    errorId: "MSPMT_E300101",
    en: ["Your bank declined this card", "Check its details, or use another payment method."],
    es: ["Tu banco rechazó esta tarjeta", "Revisa sus datos o usa otra forma de pago."],
  },
};

/** How the billing system refuses a change of a stored method or of autopay: inside a 200. */
export function refusal({ language }: { language: Language }, reason: keyof typeof REFUSALS) {
  // The language is a computed key: for "es" and noAgreement the Spanish pair is picked and split
  // in one step.
  const {
    errorId,
    [language]: [errorTitle, errorMessage],
  } = REFUSALS[reason];
  return { error: { errorId, errorTitle, errorMessage } };
}
