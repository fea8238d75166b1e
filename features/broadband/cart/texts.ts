import { registerTexts } from "@quarvel/core/i18n";

export const text = registerTexts({
  en: { broadbandCart: { allCosts: "All costs", close: "close" } },
  es: { broadbandCart: { allCosts: "Todos los costos", close: "cerrar" } },
});
