/*
 * The words of the service cards in English and Spanish. Both languages need the same keys and
 * placeholders, so a change to one belongs in the other too.
 */
import { registerTexts } from "@quarvel/core/i18n";

export const text = registerTexts({
  en: {
    serviceCards: {
      cardButton: "{{name}} card button",
      accountNumber: "account number {{number}}",
      serviceAddress: "service address {{address}}",
      warningIcon: "warning icon",
    },
  },
  es: {
    serviceCards: {
      cardButton: "{{name}}, botón de tarjeta",
      accountNumber: "número de cuenta {{number}}",
      serviceAddress: "dirección de servicio {{address}}",
      warningIcon: "icono de advertencia",
    },
  },
});
