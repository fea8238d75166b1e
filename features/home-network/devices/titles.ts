/*
 * Registers the header titles of the device pages in English and Spanish.
 */
import { registerTexts } from "@quarvel/core/i18n";

export const title = registerTexts({
  en: { homeDeviceTitles: { details: "Device Details", edit: "Edit device details" } },
  es: { homeDeviceTitles: { details: "Detalles del dispositivo", edit: "Editar dispositivo" } },
});
