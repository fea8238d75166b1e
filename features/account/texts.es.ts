/*
 * Holds the account's Spanish texts. Typed after the English ones, so a missing key fails to
 * compile; placeholders must keep their names.
 */
import type { en } from "./texts.en";

export const es: typeof en = {
  account: {
    accountNumber: "Cuenta {ban}",
    oneLine: "1 línea",
    lines: "{count} líneas",
    notifications: "Configuración de notificaciones",
    signIn: "Iniciar sesión",
    signOut: "Cerrar sesión",
    types: { wireless: "Móvil", broadband: "Internet del hogar", business: "Empresa", prepaid: "Prepago" },
  },
};
