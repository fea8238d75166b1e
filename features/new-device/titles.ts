/*
 * Registers the header titles in both languages on loading and exports the lookup, called with
 * keys such as "newDeviceTitles.device".
 */
import { registerTexts } from "@quarvel/core/i18n";

export const title = registerTexts({
  en: {
    newDeviceTitles: {
      categories: "Buy a new device",
      catalogue: "Choose a device",
      device: "Your new line",
    },
  },
  es: {
    newDeviceTitles: {
      categories: "Comprar un equipo",
      catalogue: "Elige un equipo",
      device: "Tu línea nueva",
    },
  },
});
