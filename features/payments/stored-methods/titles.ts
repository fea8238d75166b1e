import { registerTexts } from "@quarvel/core/i18n";

export const title = registerTexts({
  en: { storedMethodsTitles: { edit: "Edit method" } },
  es: { storedMethodsTitles: { edit: "Editar" } },
});
