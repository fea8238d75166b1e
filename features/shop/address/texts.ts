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
      looking: "Looking for addresses…",
      noneFits: "We found no address like this. Check the spelling, or type it in full.",
      failedTitle: "Hmm… Something went wrong",
      failedText: "Please try again in a moment.",
      refusedTitle: "We couldn’t look up that address",
      refusedText: "You can type it in full.",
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
      looking: "Buscando direcciones…",
      noneFits: "No encontramos una dirección así. Revisa la ortografía o escríbela completa.",
      failedTitle: "Algo salió mal",
      failedText: "Inténtalo de nuevo en un momento.",
      refusedTitle: "No pudimos buscar esa dirección",
      refusedText: "Puedes escribirla completa.",
    },
  },
});
