/*
 * Registers the titles of the device sections in English and Spanish under the same keys, and
 * exports what the registration returns for reading them.
 */
import { registerTexts } from "@quarvel/core/i18n";

export const title = registerTexts({
  en: {
    devicesTitles: {
      internet: "Internet",
      myDevices: "My devices",
      previous: "Previously connected",
      extender: "Extender",
      profiles: "Profiles",
    },
  },
  es: {
    devicesTitles: {
      internet: "Internet",
      myDevices: "Mis dispositivos",
      previous: "Conectados antes",
      extender: "Extensor",
      profiles: "Perfiles",
    },
  },
});
