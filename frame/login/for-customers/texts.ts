import { registerTexts } from "@quarvel/core/i18n";

export const text = registerTexts({
  en: { forCustomers: { signIn: "Sign in" } },
  es: { forCustomers: { signIn: "Iniciar sesión" } },
});
