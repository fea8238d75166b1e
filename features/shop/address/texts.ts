import { registerTexts } from "@quarvel/core/i18n";

export const text = registerTexts({
  en: {
    shopAddress: {
      yours: "Your service address:",
      another: "Check another address",
      street: "Street address",
      unit: "Unit (optional)",
      zip: "ZIP code",
      enterStreet: "Enter your street address.",
      enterZip: "Enter the 5 digits of your ZIP code.",
      check: "Check address",
      suggestions: "There are {count} address suggestions available.",
      noSuggestions: "no address suggestions available",
    },
  },
  es: {
    shopAddress: {
      yours: "Tu dirección de servicio:",
      another: "Consulta otra dirección",
      street: "Dirección",
      unit: "Unidad (opcional)",
      zip: "Código postal",
      enterStreet: "Escribe tu dirección.",
      enterZip: "Escribe los 5 dígitos de tu código postal.",
      check: "Consultar dirección",
      suggestions: "Hay {count} direcciones sugeridas.",
      noSuggestions: "no hay direcciones sugeridas",
    },
  },
});
