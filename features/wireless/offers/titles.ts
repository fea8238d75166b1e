import { registerTexts } from "@quarvel/core/i18n";

export const title = registerTexts({
  en: { deviceHubTitles: { plan: "Plan details", device: "Device details" } },
  es: { deviceHubTitles: { plan: "Detalles del plan", device: "Detalles del equipo" } },
});
