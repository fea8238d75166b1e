import { registerTexts } from "@quarvel/core/i18n";

export const text = registerTexts({
  en: {
    wbbBilling: {
      title: "Your monthly bill",
      subtotal: "Subtotal",
      taxes: "Added taxes and fees",
      discounts: "Discounts",
      total: "Total",
      perMonth: "/mo.",
      perMonthVoice: "a month",
    },
  },
  es: {
    wbbBilling: {
      title: "Tu factura mensual",
      subtotal: "Subtotal",
      taxes: "Impuestos y cargos adicionales",
      discounts: "Descuentos",
      total: "Total",
      perMonth: "/mes",
      perMonthVoice: "al mes",
    },
  },
});
