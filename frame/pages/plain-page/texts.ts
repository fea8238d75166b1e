import { registerTexts } from "@quarvel/core/i18n";

export const text = registerTexts({
  en: { plainPage: { loading: "Loading content" } },
  es: { plainPage: { loading: "Cargando contenido" } },
});
