/*
 * Registers the wording about earlier payments in both languages and exports the lookup, which
 * takes dotted keys such as "earlierPayments.formPaid".
 */
import { registerTexts } from "@quarvel/core/i18n";

const en = {
  earlierPayments: {
    seeHistory: "See payment history",
    formPaid: "Your payment with this form went through.",
  },
};

const es: typeof en = {
  earlierPayments: {
    seeHistory: "Ver historial de pagos",
    formPaid: "Tu pago con este formulario se realizó.",
  },
};

export const text = registerTexts({ en, es });
