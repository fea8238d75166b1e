import { registerTexts } from "@quarvel/core/i18n";

export const text = registerTexts({
  en: { accountLander: { locked: "Locked", unlocked: "Unlocked" } },
  es: { accountLander: { locked: "Bloqueada", unlocked: "Sin bloqueo" } },
});
