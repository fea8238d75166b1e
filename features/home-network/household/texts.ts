/*
 * The household's own texts: a device without a name is called by the address put in for
 * {{address}}.
 */
import { registerTexts } from "@quarvel/core/i18n";

export const text = registerTexts({
  en: { household: { device: "Device {{address}}" } },
  es: { household: { device: "Dispositivo {{address}}" } },
});
