/*
 * Registers the labels of the sign-in and sign-out buttons in two languages.
 */
import { registerTexts } from "@quarvel/core/i18n";

export const text = registerTexts({
  en: { accountSettings: { signIn: "Sign in", signOut: "Sign out" } },
  es: { accountSettings: { signIn: "Iniciar sesión", signOut: "Cerrar sesión" } },
});
