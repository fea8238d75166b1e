import { registerTexts } from "@quarvel/core/i18n";

export const title = registerTexts({
  en: { callAssistantTitles: { lander: "Call assistant", screening: "Incoming call" } },
  es: { callAssistantTitles: { lander: "Asistente", screening: "Llamada entrante" } },
});
