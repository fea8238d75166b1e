/*
 * Registers the waiting room's English and Spanish texts and exports their lookup.
 */
import { registerTexts } from "@quarvel/core/i18n";

export const title = registerTexts({
  en: { waitingRoom: { title: "Waiting room", goToAccount: "Go to your account" } },
  es: { waitingRoom: { title: "Sala de espera", goToAccount: "Ir a tu cuenta" } },
});
