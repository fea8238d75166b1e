import { registerTexts } from "@quarvel/core/i18n";

export const title = registerTexts({
  en: { devicePageTitles: { association: "Link device and line" } },
  es: { devicePageTitles: { association: "Vincular equipo y línea" } },
});
