/**
 * Holds the wording of a sign-in form in English and Spanish under the same keys, so that a caller
 * can pick the language once; `wrong` answers a mismatch without telling which entry is at fault,
 * and `failed` suggests the connection.
 */
export const signInTexts = {
  en: {
    title: "Sign in",
    lead: "Use your Quarvel user ID.",
    userId: "User ID",
    password: "Password",
    submit: "Sign in",
    cancel: "Cancel",
    demoAccounts: "Or tap a demo account",
    wrong: "That user ID and password don't match. Please try again.",
    failed: "We can't sign you in right now. Check your connection and try again.",
  },
  es: {
    title: "Iniciar sesión",
    lead: "Usa tu ID de usuario de Quarvel.",
    userId: "ID de usuario",
    password: "Contraseña",
    submit: "Iniciar sesión",
    cancel: "Cancelar",
    demoAccounts: "O toca una cuenta de demostración",
    wrong: "El ID de usuario y la contraseña no coinciden. Inténtalo de nuevo.",
    failed: "No podemos iniciar tu sesión en este momento. Revisa tu conexión e inténtalo de nuevo.",
  },
};
