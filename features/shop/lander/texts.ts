/*
 * Registers the lander's note for guests in English and Spanish.
 */
import { registerTexts } from "@quarvel/core/i18n";

export const text = registerTexts({
  en: { shopLander: { guestNote: "No account needed to look around." } },
  es: { shopLander: { guestNote: "No necesitas una cuenta para explorar." } },
});
