/*
 * Holds the Spanish wording for the same keys as the English constant. The import is for its type
 * alone, so the English texts are not loaded by way of this module, and the compiler reports a key
 * that is missing or unknown here.
 */
import type { en } from "./texts.en";

/**
 * The English strings are not literal types, so `typeof en` checks the keys but not what the texts
 * contain. A misspelt slot, `{{amout}}` for example, would compile, so slots have to be compared
 * with the English text by hand.
 */
export const es: typeof en = {
  paymentParts: {
    terms: "Términos y condiciones",
    gotIt: "Entendido",
    securityCode: "Código de seguridad",
    codeOnBack: "La mayoría de las tarjetas tiene 3 dígitos al dorso.",
    codeOnFront: "American Express tiene 4 dígitos al frente.",
    details: "Detalles del pago",
    needHelp: "¿Necesitas ayuda con este pago?",
    contactUs: "Contáctanos",
    sent: {
      and: "{{first}} y {{last}}",
      underWay: "Tu pago de {{amount}} está en camino. Te mostraremos lo que queda en cuanto lo sepamos.",
      underWayPlain: "Tu pago está en camino. Te mostraremos lo que queda en cuanto lo sepamos.",
      unknownTitle: "Es posible que tu pago se haya realizado",
      unknown:
        "No recibimos la confirmación de {{amount}}. Revisa tu historial de pagos antes de volver a pagar. Un pago nuevo puede tardar un día en aparecer.",
      unknownPlain:
        "No recibimos la confirmación. Revisa tu historial de pagos antes de volver a pagar. Un pago nuevo puede tardar un día en aparecer.",
      mayBePaid: "Es posible que tu pago anterior de {{amount}} se haya realizado.",
      mayBePaidPlain: "Es posible que tu pago anterior se haya realizado.",
      payOnWeb: "Pagar en la web",
      made: "Pagaste {{amount}}. Es posible que aún no se refleje aquí.",
      madeOrScheduled: "Pagaste o programaste {{amount}}. Es posible que aún no se refleje aquí.",
      madePlain: "Hiciste un pago. Es posible que aún no se refleje aquí.",
    },
  },
};
