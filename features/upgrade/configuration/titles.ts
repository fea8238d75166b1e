/*
 * Registers the header titles in English and Spanish; module.ts looks them up by keys such as
 * upgradeConfigurationTitles.legal.
 */
import { registerTexts } from "@quarvel/core/i18n";

export const title = registerTexts({
  en: {
    upgradeConfigurationTitles: { newPhone: "Your upgrade", details: "Device details", legal: "Details" },
  },
  es: {
    upgradeConfigurationTitles: {
      newPhone: "Tu teléfono nuevo",
      details: "Detalles del teléfono",
      legal: "Detalles",
    },
  },
});
