import { registerTexts } from "@quarvel/core/i18n";

export const text = registerTexts({
  en: {
    sfsErrorFallbackCard: {
      title: "The fact sheet didn't load",
      body: "We can read it to you on the phone.",
      button: "Call 800.555.0142",
    },
    buyingFactSheet: { name: "Service fact sheet", expand: "Show the fact sheet in full screen" },
  },
  es: {
    sfsErrorFallbackCard: {
      title: "La hoja informativa no se cargó",
      body: "Podemos leértela por teléfono.",
      button: "Llamar al 800.555.0142",
    },
    buyingFactSheet: {
      name: "Hoja informativa del servicio",
      expand: "Ver la hoja informativa en pantalla completa",
    },
  },
});
